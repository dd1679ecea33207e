namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class GadsmeHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.GadsMe;
    protected override int ClickBit => 1;
    protected override string ClickEvent => "Gadsme_onclick";
}
