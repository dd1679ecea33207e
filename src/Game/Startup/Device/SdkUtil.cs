using Platform;

namespace duzero.sdk;

/// <summary>Helpers for the service layer: dates, screen sizes and number formats.</summary>
public static partial class SdkUtil
{
    static int originWidth = -1;
    static int originHeight = -1;

    static SdkUtil() => Statics.OnReset(() =>
    {
        originWidth = -1;
        originHeight = -1;
        lastSteadyTime = 0;
        clockCorrection = 0;
    });

    /// <summary>Returns false: debug output of the service layer is disabled in this build.</summary>
    public static bool isLog() => false;
    public static void logd(string text) { }

    public static int getAndroidBuildVersion()
    {
        try
        {
            return HostBridge.Runtime.New("android.os.Build$VERSION").Call<int>("SDK_INT");
        }
        catch (Exception e) when (e is MissingMemberException or InvalidOperationException)
        {
            return 0;
        }
    }

    /// <summary>Returns whether the screen has the shape of a tablet.</summary>
    public static bool isiPad() => IsSquarerThan(1.65f);
    public static bool isFold() => IsSquarerThan(1.45f);

    public static bool isDevicesStrong() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >= 4000L << 20;

    public static float ScreenDpi()
    {
        var dpi = Screen.Dpi switch
        {
            <= 0 => 264,
            <= 1 => Screen.Dpi * 1.5f,
            _ => Screen.Dpi,
        };
        Log.Info(FormattableString.Invariant($"mysdk: Android dpi={Screen.Dpi}"));
        Log.Info(FormattableString.Invariant($"mysdk: screen dpi={dpi}"));
        return dpi;
    }

    /// <summary>Returns the height of a banner in pixels.</summary>
    public static float GetSizeBanner(int dp = 60) => (isiPad() ? 90 : dp) * Screen.Dpi / 160;
    public static float getHeightBanner() => ScreenDpi() * (isiPad() ? 100 : 60) / 160;

    /// <summary>Only stores the original size. The resolution doesn't change, because the window always draws at its own size.</summary>
    public static void setScreenResolution(int resulation) => ScreenOriginSize();

    public static (int, int) ScreenOriginSize()
    {
        if (originWidth < 0)
        {
            originWidth = (int)Screen.Width;
            originHeight = (int)Screen.Height;
        }
        return (originWidth, originHeight);
    }

    static bool IsSquarerThan(float limit)
    {
        var shorter = Math.Min(Screen.Width, Screen.Height);
        var longer = Math.Max(Screen.Width, Screen.Height);
        return shorter > 0 && longer / shorter < limit;
    }
}
