using PimbrelMain;

namespace Hub;

/// <summary>
/// Added to popups that cover the puzzle frame: hides the frame's own ad while they are open, and restores it afterwards.
/// </summary>
public sealed class FrameAdHider : Component
{
    bool wasShown;

    static SceneObject? Ad => UIMinigameManager.Instance?.gameAdsNative;

    protected override void OnEnable()
    {
        if (Ad is { } ad)
        {
            wasShown = ad.ActiveSelf;
            ad.ActiveSelf = false;
        }
    }

    protected override void OnDisable()
    {
        if (Ad is { } ad) ad.ActiveSelf = wasShown;
    }
}
