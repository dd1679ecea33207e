namespace duzero.sdk;

/// <summary>One of the services for ad boards; it detects taps itself.</summary>
public sealed class AdvertyHelper : BaseAdCanvas
{
    public override AdCanvasType TypeAdCanvas => AdCanvasType.AdVerty;
    protected override string DefaultPlacement => "cvav_default";

    /// <summary>Whether taps on its boards count.</summary>
    public bool Adverty_click { get; private set; }

    public override void initClick(bool isClick) => Adverty_click = isClick;
    public override void onChangeCamera(Camera? newCamera) => base.onChangeCamera(newCamera ?? Camera.Main);
}
