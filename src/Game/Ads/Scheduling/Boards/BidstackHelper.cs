namespace duzero.sdk;

public sealed class BidstackHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.Bidstack;
}
