namespace duzero.sdk;

// Shared by all full-screen ads: passes a network's states on to the caller, and prevents two ads at once.
public sealed partial class AdsHelper
{
    /// <summary>
    /// Milliseconds after which a full-screen ad no longer blocks others. Clock and ads both stop while the window is minimised.
    /// </summary>
    const long AdTimeout = 30_000;
    const float CloseDelay = 0.2f;

    readonly List<RunningAd> runningAds = [];
    long tShowAdsCheckContinue;

    /// <summary>Incremented when ads are given up, so that their delayed ends are ignored.</summary>
    int showingVersion;

    /// <summary>A cover with one child, in front of the game before and after an ad.</summary>
    public SceneObject? bgFullGift;

    /// <summary>Number of full-screen ads on the screen.</summary>
    public int count4AdShowing { get; private set; }

    /// <summary>Whether an interstitial has been shown in this run.</summary>
    public bool isShowFulled { get; private set; }

    /// <summary>
    /// Counts a full-screen ad that starts or ends. An end takes effect after a short delay, when the game is visible again.
    /// </summary>
    public void setIsAdsShowing(bool isshow)
    {
        if (isshow)
        {
            count4AdShowing++;
            GameHelper.AllowAppOpenAd(false);
            return;
        }
        if (count4AdShowing == 0 || !AdsProcessCB.Exists())
        {
            DecrementAdsShowing();
            return;
        }
        var version = showingVersion;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (version == showingVersion) DecrementAdsShowing();
        }, CloseDelay);
    }

    void DecrementAdsShowing()
    {
        count4AdShowing = Math.Max(0, count4AdShowing - 1);
        GameHelper.AllowAppOpenAd(true);
    }

    /// <summary>Returns whether another full-screen ad is on the screen. Ads that started too long ago are ended first.</summary>
    bool IsOtherAdShowing()
    {
        if (count4AdShowing == 0) return false;
        if (AdsCBPro.Now - tShowAdsCheckContinue < AdTimeout) return true;
        showingVersion++;
        count4AdShowing = 0;
        foreach (var ad in runningAds.ToArray()) GiveUp(ad);
        return count4AdShowing > 0;
    }

    bool Show(AdsBase network, AdFormat format, AdShow show, AdSequence sequence, Action? onEnded)
    {
        var ad = new RunningAd(network, sequence, show.IsSecond, onEnded);
        runningAds.Add(ad);
        if (!format.Show(network, show, state => OnAdState(ad, state)))
        {
            runningAds.Remove(ad);
            return false;
        }
        if (!ad.IsOver) setIsAdsShowing(true);
        tShowAdsCheckContinue = AdsCBPro.Now;
        return true;
    }

    void OnAdState(RunningAd ad, AD_State state)
    {
        if (ad.IsOver) return;
        switch (state)
        {
            case AD_State.AD_SHOW:
                ad.IsShown = true;
                if (MainLoop.IsSuspended) ad.OnGameSuspended();
                HideCover();
                CloseWaitingCover();
                ad.Sequence.Notify(ad.IsSecond ? AD_State.AD_SHOW2 : AD_State.AD_SHOW);
                break;
            case AD_State.AD_SHOW_FAIL or AD_State.AD_CLOSE:
                End(ad, state);
                break;
            default:
                if (!ad.IsSecond) ad.Sequence.Notify(state);
                break;
        }
    }

    void End(RunningAd ad, AD_State state)
    {
        setIsAdsShowing(false);
        HideCover();
        CloseWaitingCover();
        ad.End();
        runningAds.Remove(ad);
        if (runningAds.Exists(other => other.Sequence == ad.Sequence)) return;
        if (ad.IsSecond) state = state == AD_State.AD_CLOSE ? AD_State.AD_CLOSE2 : AD_State.AD_SHOW_FAIL2;
        ad.Sequence.End(state);
    }

    void GiveUp(RunningAd ad)
    {
        Log.Warn("mysdk: ads full-screen ad timed out");
        if (ad.Network.isRewardCom)
        {
            ad.Network.isRewardCom = false;
            ad.Sequence.Notify(AD_State.AD_REWARD_OK);
        }
        End(ad, ad.IsShown || ad.HasSuspendedGame ? AD_State.AD_CLOSE : AD_State.AD_SHOW_FAIL);
    }

    /// <summary>
    /// Gives up lost ads. Ads suspend the game, so if the game runs, an accepted ad has failed to open or to report its end.
    /// </summary>
    void CheckRunningAds()
    {
        for (var i = runningAds.Count - 1; i >= 0; i--)
        {
            if (i < runningAds.Count && runningAds[i].AdvanceTimeout(Time.UnscaledDelta))
                GiveUp(runningAds[i]);
        }
    }

    protected override void OnPause(bool paused)
    {
        if (!paused || !MainLoop.IsSuspended) return;
        foreach (var ad in runningAds)
        {
            if (ad.IsShown || !ad.IsSecond)
                ad.OnGameSuspended();
        }
    }

    /// <summary>Called by the networks when a full-screen ad ends. Does nothing in this build.</summary>
    public void onCloseFullGift(bool isFull) { }

    static void CloseWaitingCover() => SDKManager.Instance?.closeWaitShowFull();

    void HideCover()
    {
        if (bgFullGift.Exists()) bgFullGift.ActiveSelf = false;
    }

    /// <summary>Hides the cover and its child. If the cover is visible again a second later, so is the child.</summary>
    void showTransFullGift()
    {
        if (!bgFullGift.Exists() || bgFullGift.Children.Count == 0) return;
        var cover = bgFullGift;
        var child = bgFullGift.Children[0];
        child.ActiveSelf = false;
        cover.ActiveSelf = false;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (cover.Exists() && cover.ActiveSelf) child.ActiveSelf = true;
        }, 1);
    }
}
