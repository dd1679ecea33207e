using Ads;
using duzero.sdk;
using Platform;

/// <summary>Shows short audio ads with a small image in a slot of the screen. The services take turns.</summary>
public sealed class AdAudioHelper : SceneSingleton<AdAudioHelper>
{
    const float DuckedVolume = 0.12f, DuckDuration = 0.4f;

    /// <summary>The services, one of each kind. Set by the scene.</summary>
    public List<BaseAdAudio> listAdRes = [];

    /// <summary>Kinds of services in the order of their turns; a kind may occur several times.</summary>
    public readonly List<int> ListTypeAdUse = [];

    /// <summary>Maximum number of ads from <see cref="AudiomobAd"/> per run.</summary>
    public int CfCountShowAudioMob = 3;

    int idxShow;
    long tShowAd;
    bool isPlaying;

    static bool IsEnabled => Prefs.GetBool(PrefKeys.AudioAdsEnabled, fallback: true);

    static bool CanPlay => !AdsHelper.isRemoveAds(0) && SoundManager.Instance is not { onSound: false } && MainLoop.PausedWorld == null;

    /// <summary>Shows an ad in a slot if one is due and available.</summary>
    public static void show(Canvas? cv, UiRect? rectTf) => Instance?.NextAd(fullAdsBefore: 0)?.show(cv, rectTf);

    public static void show(int xOffset, int yOffset, int size) => Instance?.NextAd(fullAdsBefore: 3)?.show(xOffset, yOffset, size);

    public static void hide() => Instance?.listAdRes.ForEach(ad => ad.hideAds());
    public static void close() => Instance?.listAdRes.ForEach(ad => ad.close());

    /// <summary>Sets the order of turns: numbers of kinds separated by ','. If empty, each kind gets one turn.</summary>
    public void initListAdAu(string? datalist)
    {
        Log.Info("mysdk: adau AdAudioHelper initListAdAu=" + datalist);
        ListTypeAdUse.Clear();
        if (!IsEnabled) return;
        NetworkOrder.ParseRotation(datalist ?? "", ListTypeAdUse, listAdRes.Select(ad => (int)ad.typeAdAudio));
        if (idxShow >= ListTypeAdUse.Count) idxShow = 0;
    }

    /// <summary>Handles <see cref="GameAdsHelperBridge.CBRequestGDPR"/>.</summary>
    public void onShowCmp(int state, string des)
    {
        if (state == 0) listAdRes.ForEach(ad => ad.onShowCmpNative());
        // A shorter text isn't an answer to the form.
        if (state != 1 || des.Length <= 5) return;
        Prefs.SetString(PrefKeys.AdConsent, des);
        foreach (var ad in listAdRes) ad.onCMPOK(des);
    }

    public void onShowAd(BaseAdAudio ad) => tShowAd = SdkUtil.SteadyMilis();
    public void onCloseAd(BaseAdAudio ad) => tShowAd = SdkUtil.SteadyMilis();

    /// <summary>Lowers the game's music while an ad plays.</summary>
    public void DuckMusic(AudioAdEvent adEvent)
    {
        if (adEvent is AudioAdEvent.Available or AudioAdEvent.Unavailable) return;
        isPlaying = adEvent == AudioAdEvent.Started;
        Tweens.Kill(this);
        Tweening.Value(Audio.MusicVolume, isPlaying ? DuckedVolume : 1, DuckDuration, static volume => Audio.MusicVolume = volume, this)
            .Unscaled();
    }

    public bool isOverTimeShow() => SdkUtil.SteadyMilis() - tShowAd >= Prefs.GetInt(PrefKeys.AudioAdInterval, 90) * 1000L;

    /// <summary>Returns the next service that can show an ad, or null.</summary>
    public BaseAdAudio? getAd()
    {
        for (var tries = ListTypeAdUse.Count; tries > 0; tries--)
        {
            var ad = Find(ListTypeAdUse[idxShow]);
            idxShow = (idxShow + 1) % ListTypeAdUse.Count;
            if (ad != null && ad.isShow()) return ad;
        }
        return null;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this)
        {
            Owner.Destroy();
            return;
        }
        GameAdsHelperBridge.CBRequestGDPR += onShowCmp;
    }

    protected override void OnStart()
    {
        CfCountShowAudioMob = Prefs.GetInt(PrefKeys.AudioMobCount, 3);
        initListAdAu(Prefs.GetString(PrefKeys.AudioAdNetworks, "0,1,0"));
        foreach (var ad in listAdRes) ad.onStart();
    }

    // Ends the ad when the player turns the sound off or leaves the window during a round. Otherwise, the frozen game would keep
    // the ad on the screen and the music low.
    protected override void OnFrame()
    {
        if (!isPlaying || CanPlay) return;
        hide();
        close();
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        GameAdsHelperBridge.CBRequestGDPR -= onShowCmp;
        base.OnDestroy();
    }

    /// <summary>Returns the next service, or null if no ad is due or available.</summary>
    /// <param name="fullAdsBefore">
    /// Audio ads begin once more full-screen ads than this have been shown, unless remote settings say otherwise.
    /// </param>
    BaseAdAudio? NextAd(int fullAdsBefore)
    {
        if (!CanPlay) return null;
        var shown = AdsHelper.FullShown;
        var required = Prefs.GetInt(PrefKeys.AudioAdsBesideFullScreen, fullAdsBefore);
        Log.Info($"mysdk: adau AdAudioHelper show cofuu={shown}, cf={required}");
        if (IsEnabled && isOverTimeShow() && shown > required) return getAd();
        Log.Info($"mysdk: adau AdAudioHelper show cf time={isOverTimeShow()}");
        return null;
    }

    BaseAdAudio? Find(int type) => listAdRes.Find(ad => (int)ad.typeAdAudio == type);
}
