namespace duzero.sdk;

public sealed class AdInMoHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdInMo;
    protected override int ClickBit => 1;
}
