public static partial class ConfigNewAds
{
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

        // Banner states for ShowBannerConfig
        public int cf_showCollapesMiniGame;
        public int cf_ShowCollapseNativeHome = 1;
        public int cf_ShowCollapseNativeHomeFirst = 1;

        public int cf_showBanerNativeWinLose = 1;
        public int cf_timeShowTH3 = 15;

        /// <summary>Number of win or lose screens between two that show a collapsible banner; the second value is for mode 3.</summary>
        public int cf_LevelMiniGame = 3;
        public int cf_LevelMiniGameTH3 = 1;
    }
}
