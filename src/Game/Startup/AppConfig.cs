/// <summary>The build's fixed settings, and the defaults of some that remote settings can override. Not all of them are used.</summary>
public static class AppConfig
{
    public const int gameID = 1;
    public const int verapp = 17;
    public const string platformName = "ANDROID";
    public const string appid = "games.pimbrel.casual";
    public const string urlstore = "market://details?id={0}";
    public const string urlstorehttp = "https://store.pimbrel.example/store/apps/details?id={0}";
    public const string urlFanpage = "https://social.pimbrel.example/";

    /// <summary>Address to which the event log is sent. If it is empty, events stay on the device.</summary>
    public const string urlLogEvent = "https://log.pimbrel.example";

    /// <summary>A web page whose response header contains the current time.</summary>
    public const string urlTimeOnline = "https://time.pimbrel.example/";

    /// <summary>A page that responds whenever there is an internet connection.</summary>
    public const string urlProbe = "https://www.pimbrel.example/";

    public const string urlPolicy = "";
    public const string urlTerms = "";
    public const string Device_test_id = "pimtst";

    /// <summary>Percentage of the value of ads that is reported.</summary>
    public const int PerValuePostFir = 100;

    /// <summary>Percentage of the value of purchases that is reported.</summary>
    public const int PerValuePostIAP = 70;

    /// <summary>Percentage of the value of Meta's ads that is reported.</summary>
    public const int PerPostFbAdRev = 5;

    /// <summary>Fraction of the value of native ads on the splash that is reported.</summary>
    public const float PerPostNtSplash = 1;

    /// <summary>Fraction of the value of second native ads that is reported.</summary>
    public const float PerPostNt2 = 1;

    public const string defaultStepBanner = "cir:3#re:0";
    public const string defaultStepFull = "cir:3#re:0,10";
    public const string defaultStepGift = "cir:3#re:0,10";
    public const int full_lv_start = 3;
    public const int full_deltime = 45;
    public const int full2_type = 3;
    public const int full2_lv_start = 0;
    public const int full2_deltime = 3;

    public const int open_type = 2;
    public const int open_lv = 1;
    public const int open_newlogic = 24;
    public const int AppOpenAdOrien = 0;

    public const int WaitSplash = 8;

    /// <summary>The first session with a full-screen ad after the splash.</summary>
    public const int ShowSplashFirst = 1;

    public const bool isDataEncode = false;
    public const int ApplicationType = 1;
    public const int FirstWaitSplash = 0;
    public const int FlagShowSplashLoading = 1;
    public const int Flag_show_langeAge = 0;
    public const int FlagShowRectSplash = 0;
    public const int Flag_Admob_Optimize = 0;
    public const bool isHardwareAccelerated = true;
    public const bool isOnlyDefault = false;
    public const bool isBannerIpad = true;
}
