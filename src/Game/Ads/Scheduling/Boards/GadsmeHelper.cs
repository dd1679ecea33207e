namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class GadsmeHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.GadsMe;
    protected override string DefaultPlacement => "cvgm_default";

    public void onclickGadsme() => BoardTapped("Gadsme_onclick", clickBit: 1);
}
