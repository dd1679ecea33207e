namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class AdvertyHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdVerty;
}
