namespace duzero.sdk;

/// <summary>
/// The placements that every AdMob ad kind has without any remote setting: entries "names,priority index,ids" joined by '#'.
/// The ids are a setting of the build; these are invented ones.
/// </summary>
public static class AdMobDefaults
{
    public const string Open = "openad_default,-1,ca-app-pub-sim-open";
    public const string Banner = "bn_default,-1,ca-app-pub-sim-banner";
    public const string BnNt = "bn_default,-1,ca-app-pub-sim-banner-native";
    public const string NattiveCl = "cl_default;cl_win_lose1;cl_win_lose2,-1,ca-app-pub-sim-native-collapse";
    public const string Collapse = "cl_default,-1,ca-app-pub-sim-collapsible";
    public const string Rect = "rect_default;rect_splash,-1,ca-app-pub-sim-rectangle";
    public const string RectNt = "rectnt_default,-1,ca-app-pub-sim-native-rectangle";
    public const string Native = "nt_default;nt_other1;nt_win,-1,ca-app-pub-sim-native";
    public const string NtFull = "full_default;full_splash,-1,ca-app-pub-sim-native-full";
    public const string NtIcFull = "full_default,-1,ca-app-pub-sim-native-icon-full";
    public const string Full = "full_default;full_splash,-1,ca-app-pub-sim-interstitial";
    public const string FullRwInter = "full_default,-1,ca-app-pub-sim-rewarded-inter-1;ca-app-pub-sim-rewarded-inter-2";
    public const string FullRwRw = "full_default,-1,ca-app-pub-sim-rewarded-rewarded-1;ca-app-pub-sim-rewarded-rewarded-2";
    public const string Gift = "gift_default,-1,ca-app-pub-sim-rewarded";

    /// <summary>The separate list of the low-floor interstitial.</summary>
    public const string LowFloor = "full_default,-1,ca-app-pub-sim-low-floor";
}
