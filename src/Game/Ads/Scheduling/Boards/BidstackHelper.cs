namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class BidstackHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.Bidstack;
}
