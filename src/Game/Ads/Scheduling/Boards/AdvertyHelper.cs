namespace duzero.sdk;

public sealed class AdvertyHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdVerty;
}
