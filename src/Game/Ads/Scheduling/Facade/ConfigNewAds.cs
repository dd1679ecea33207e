using duzero.sdk;

/// <summary>The games' own ad switches. Also decides whether a collapsible banner is due.</summary>
public static class ConfigNewAds
{
    public static ConfigAdsNew _cf_ads = new();

    /// <summary>Unix seconds from which the gap to the hub's next collapsible banner counts.</summary>
    public static long TimeNext;

    /// <summary>Set but never read.</summary>
    public static long TimeNext1;

    /// <summary>Set but never read.</summary>
    public static long TimeNext2;
    public static int countLevelMiniGame, countShowTH3;

    static ConfigNewAds() => Statics.OnReset(() =>
    {
        _cf_ads = new();
        TimeNext = 0;
        TimeNext1 = 0;
        TimeNext2 = 0;
        countLevelMiniGame = 0;
        countShowTH3 = 0;
    });

    public static string CF_AdsNew { get => Prefs.GetString(PrefKeys.HubAdRules); set => Prefs.SetString(PrefKeys.HubAdRules, value); }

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

    /// <summary>
    /// Returns the same as <see cref="IsShowBannerCollapseHome"/>, but for a win or lose screen. Every call counts as one screen.
    /// </summary>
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

    /// <summary>
    /// Which banner-like ads the hub and the games' screens show. Remote settings override it with JSON that uses these names.
    /// </summary>
    public sealed class ConfigAdsNew
    {
        /// <summary>Negative hides all banners; 1 allows collapsible ones on the hub.</summary>
        public int cf_showBanerNative = 1;

        /// <summary>Minimum seconds between two collapsible banners on the hub.</summary>
        public int cf_timeShowCollapseNativeHome = 15;
        public int cf_timeShowCollapseNative = 15;
        public int cf_showNativeInStory = 1;
        public int cf_showNativeInGameMiniGame = 1;

        /// <summary>Ad mode of the win and lose screens: 1, 2 or 3; any other value shows no ads there.</summary>
        public int cf_showAdsWinLose = 1;

        /// <summary>How many collapsible banners a win or lose screen shows: 1 or 2.</summary>
        public int cf_showCollapesWinLose = 1;
        public int cf_showRectInWinLose = 1;

        /// <summary>1: panels show a rectangle ad instead of their own native ad.</summary>
        public int cf_showRectReviveOutOfTime;

        /// <summary>Mode 3: seconds until the collapsible banner replaces the rectangle.</summary>
        public float cf_timeOffRect = 1.5f;
        public int cf_showRectFirst;

        /// <summary>The banner beside a game; see <see cref="AdsHelperWrapper.ShowBannerConfig"/>.</summary>
        public int cf_showCollapesMiniGame;

        /// <summary>The hub's banner after a game; see <see cref="AdsHelperWrapper.ShowBannerConfig"/>.</summary>
        public int cf_ShowCollapseNativeHome = 1;

        /// <summary>The hub's first banner of a run; see <see cref="AdsHelperWrapper.ShowBannerConfig"/>.</summary>
        public int cf_ShowCollapseNativeHomeFirst = 1;

        public int cf_showBanerNativeWinLose = 1;
        public int cf_timeShowTH3 = 15;

        /// <summary>Number of win or lose screens between two that show a collapsible banner.</summary>
        public int cf_LevelMiniGame = 3;

        /// <summary>The same number for mode 3.</summary>
        public int cf_LevelMiniGameTH3 = 1;
    }
}
