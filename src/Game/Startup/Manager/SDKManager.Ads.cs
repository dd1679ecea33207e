namespace duzero.sdk;

public sealed partial class SDKManager
{
    const float LongestAdWait = 1.05f;

    float tShowWaitShowfull;

    /// <summary>Shows the scheduler's waiting cover, for a moment at most.</summary>
    public void showWait4ShowFull()
    {
        SetWaitCover(true);
        tShowWaitShowfull = LongestAdWait;
    }

    public void closeWaitShowFull()
    {
        if (tShowWaitShowfull <= 0) return;
        tShowWaitShowfull = 0;
        SetWaitCover(false);
    }

    /// <summary>An advertisement was tapped; from any thread.</summary>
    public void onClickAd() { }

    static void SetWaitCover(bool shown)
    {
        if (AdsHelper.Instance.Exists() && AdsHelper.Instance.obWaitAd.Exists()) AdsHelper.Instance.obWaitAd.ActiveSelf = shown;
    }
}
