namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class AdInMoHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdInMo;
    protected override int ClickBit => 1;
}
