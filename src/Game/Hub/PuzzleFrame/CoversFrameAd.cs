using PimbrelMain;

/// <summary>Stands on what covers the puzzles' frame: the frame's own ad is away meanwhile, and then as it was.</summary>
public sealed class CoversFrameAd : Component
{
    bool wasSeen;

    static SceneObject? Ad => UIMinigameManager.Instance.OrNull()?.gameAdsNative;

    protected override void OnEnable()
    {
        if (Ad is { } ad) (wasSeen, ad.ActiveSelf) = (ad.ActiveSelf, false);
    }

    protected override void OnDisable()
    {
        if (Ad is { } ad) ad.ActiveSelf = wasSeen;
    }
}
