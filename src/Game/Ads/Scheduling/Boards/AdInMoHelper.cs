namespace duzero.sdk;

/// <summary>One of the services for ad boards.</summary>
public sealed class AdInMoHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdInMo;
    protected override string DefaultPlacement => "cvgm_default";

    public void onclickAdInMo() => BoardTapped("AdInMo_onclick", clickBit: 1);
}
