using System.Collections;

namespace duzero.sdk;

// How ads affect the game: pauses, waiting covers, and taps that lead out of the game.
public sealed partial class SDKManager
{
    const float MaxAdWait = 1.05f;

    const float FirstPauseCheckDelay = 5, PauseCheckInterval = 2;

    /// <summary>Frames after which a touch may end a pause whose ad never reported its end.</summary>
    const int MinPauseFrames = 200;

    readonly int gameThread = Environment.CurrentManagedThreadId;
    float tShowWaitShowfull;
    bool isClickAd;
    int statusClickAd;

    /// <summary>The time scale before the current ad, so that a game paused by the player stays paused.</summary>
    float? savedTimeScale;

    /// <summary>Shows the ad scheduler's waiting cover, for about a second at most.</summary>
    public void showWait4ShowFull()
    {
        SetWaitCover(true);
        tShowWaitShowfull = MaxAdWait;
    }

    public void closeWaitShowFull()
    {
        if (tShowWaitShowfull <= 0) return;
        tShowWaitShowfull = 0;
        SetWaitCover(false);
    }

    /// <summary>
    /// Pauses the game for an ad at the start or on return to the game. <see cref="EndPause"/> follows, however the ad ends.
    /// </summary>
    internal void BeginPause()
    {
        FreezeTime();
        flagTimeScale = 1;
        CBPauseGame?.Invoke(true);
        AdsProcessCB.Instance().Enqueue(CheckPause, FirstPauseCheckDelay);
    }

    /// <summary>Hides the covers and restores the time scale.</summary>
    internal void EndPause()
    {
        var wasPaused = flagTimeScale > 0;
        if (!wasPaused && savedTimeScale == null) return;
        PopupShowFirstAds.ActiveSelf = false;
        closeWaitShowFull();
        // The ad may report its end late. If the game has been resumed since, leave the time scale alone.
        if (Time.Scale == 0) Time.Scale = savedTimeScale ?? 1;
        savedTimeScale = null;
        flagTimeScale = 0;
        if (wasPaused) CBPauseGame?.Invoke(false);
    }

    void FreezeTime()
    {
        savedTimeScale ??= Time.Scale;
        Time.Scale = 0;
    }

    // The phone may fail to report that its ad has ended, or that none was shown.
    void CheckPause()
    {
        if (MainLoop.IsSuspended) AdsProcessCB.Instance().Enqueue(CheckPause, PauseCheckInterval);
        else EndPause();
    }

    /// <summary>Called when an ad was tapped, from any thread.</summary>
    public void onClickAd()
    {
        if (Environment.CurrentManagedThreadId != gameThread)
        {
            AdsProcessCB.Instance().Enqueue(onClickAd);
            return;
        }
        statusClickAd = 1;
        isClickAd = true;
        GameHelper.AllowAppOpenAd(false);
        Run(waitResetFlagShowOpenAds());
    }

    void TrackAdClick(bool paused)
    {
        if (!isClickAd) return;
        if (paused)
        {
            if (statusClickAd != 1) return;
            statusClickAd = 0;
            Log.Info("mysdk: sdkmanager ad click opened a page");
            return;
        }
        Log.Info("mysdk: sdkmanager back from ad page");
        ClearAdClick();
        Run(waitResetFlagShowOpenAdsAfterOpenLink());
    }

    IEnumerator waitResetFlagShowOpenAds()
    {
        yield return Wait.Seconds(2.5f);
        if (statusClickAd != 1) yield break;
        ClearAdClick();
        GameHelper.AllowAppOpenAd(true);
        Log.Info("mysdk: sdkmanager ad click but not openLink");
    }

    IEnumerator waitResetFlagShowOpenAdsAfterOpenLink()
    {
        yield return Wait.Seconds(0.35f);
        GameHelper.AllowAppOpenAd(true);
        Log.Info("mysdk: sdkmanager set allow openad after open link");
    }

    void ClearAdClick()
    {
        statusClickAd = 0;
        isClickAd = false;
    }

    void EndStalePause()
    {
        if (flagTimeScale <= 0 || Time.Scale != 0) return;
        flagTimeScale++;
        if (flagTimeScale <= MinPauseFrames || !Input.IsHeld) return;
        SdkUtil.logd("sdkmanager ads flagTimeScale resumegame");
        EndPause();
    }

    void UpdateAdWait()
    {
        if (tShowWaitShowfull > Time.Delta) tShowWaitShowfull -= Time.Delta;
        else closeWaitShowFull();
    }

    static void SetWaitCover(bool isVisible)
    {
        if (AdsHelper.Instance != null && AdsHelper.Instance.obWaitAd.Exists()) AdsHelper.Instance.obWaitAd.ActiveSelf = isVisible;
    }
}
