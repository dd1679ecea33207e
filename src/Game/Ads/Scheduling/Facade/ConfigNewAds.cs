using duzero.sdk;

/// <summary>The games' own ad switches. Also decides whether a collapsible banner is due.</summary>
public static partial class ConfigNewAds
{
    const string Key = "config_ads_new_pimb_challenge";

    static ConfigNewAds() => Statics.OnReset(() =>
    {
        _cf_ads = new();
        TimeNext = TimeNext1 = TimeNext2 = 0;
        countLevelMiniGame = countShowTH3 = 0;
    });

    public static ConfigAdsNew _cf_ads = new();

    /// <summary>
    /// Unix seconds from which the gap to the hub's next collapsible banner counts; the other two are set but never read.
    /// </summary>
    public static long TimeNext, TimeNext1, TimeNext2;
    public static int countLevelMiniGame, countShowTH3;

    public static string CF_AdsNew { get => Prefs.GetString(Key); set => Prefs.SetString(Key, value); }

    /// <summary>Parsed on every access, so that a new remote value takes effect immediately.</summary>
    public static ConfigAdsNew cf_ads
    {
        get
        {
            var text = CF_AdsNew;
            _cf_ads = Parse(text);
            Log.Info("checkFirbase:" + text);
            return _cf_ads;
        }
    }

    public static long TimeStart => SdkUtil.CurrentTimeMilis() / 1000;

    /// <summary>Returns 1 for the collapsible banner, 0 for the plain one, -1 for none. Returning 1 counts as showing it.</summary>
    public static int IsShowBannerCollapseHome()
    {
        var cf = cf_ads;
        if (cf.cf_showBanerNative < 0) return -1;
        var now = TimeStart;
        if (now - TimeNext <= cf.cf_timeShowCollapseNativeHome || cf.cf_showBanerNative != 1) return 0;
        TimeNext = now;
        return 1;
    }

    /// <summary>Like <see cref="IsShowBannerCollapseHome"/>, but for a win or lose screen. Every call counts as one screen.</summary>
    public static int IsShowBannerCollapse()
    {
        var cf = cf_ads;
        countLevelMiniGame++;
        if (cf.cf_showBanerNative < 0) return -1;
        if (countLevelMiniGame <= cf.cf_LevelMiniGame || cf.cf_showBanerNativeWinLose != 1) return 0;
        countLevelMiniGame = 0;
        return 1;
    }

    /// <summary>Returns 1 if a win or lose screen in mode 3 shows a collapsible banner, 0 if not, -1 in other modes.</summary>
    public static int IsShowTH3()
    {
        var cf = cf_ads;
        countShowTH3++;
        if (cf.cf_showAdsWinLose != 3) return -1;
        if (countShowTH3 <= cf.cf_LevelMiniGameTH3) return 0;
        countShowTH3 = 0;
        return 1;
    }

    static ConfigAdsNew Parse(string text) =>
        text != "" && Json.TryRead(text, "the games' ad switches", out ConfigAdsNew? read) ? read ?? new() : new();
}
