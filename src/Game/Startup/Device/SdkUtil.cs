using System.Globalization;
using Platform;

namespace duzero.sdk;

/// <summary>Helpers for the service layer: dates, screen sizes and number formats.</summary>
public static class SdkUtil
{
    const long MaxSeconds = 1_000_000_000_000;

    static readonly long secondsToMaxDate = (DateTime.MaxValue - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;
    static readonly NumberFormatInfo dots = new() { NumberGroupSeparator = "." };

    static int originWidth = -1;
    static int originHeight = -1;
    static long lastSteadyTime, clockCorrection;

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

    /// <summary>Stores only the original size. The resolution doesn't change, because the window always draws at its own size.</summary>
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

    public static long CurrentTimeMilis() => Time.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>Returns a time in milliseconds for measuring intervals within a run. Unlike the system clock, it never goes back.</summary>
    public static long SteadyMilis()
    {
        var now = CurrentTimeMilis();
        clockCorrection = Math.Max(clockCorrection, lastSteadyTime - now);
        var time = now + clockCorrection;
        lastSteadyTime = time;
        return time;
    }

    /// <summary>Converts a date to Unix milliseconds as if it were in UTC, without converting between time zones.</summary>
    public static long toTimestamp(DateTime datetime) => time.MGTime.TicksToTimestamp(datetime.Ticks);

    /// <summary>Converts Unix seconds, or milliseconds if the value is too large for seconds.</summary>
    public static DateTime timeStamp2DateTime(long secondsUTC) =>
        secondsUTC <= MaxSeconds
            ? DateTime.UnixEpoch.AddSeconds(Math.Min(secondsUTC, secondsToMaxDate))
            : DateTime.UnixEpoch.AddMilliseconds(secondsUTC);

    public static TimeSpan MillisecondToTimeSpan(long millisecond) => TimeSpan.FromMilliseconds(millisecond);

    /// <summary>Returns <paramref name="from"/> minus <paramref name="to"/> in calendar days, in UTC.</summary>
    public static int SubDay(long from, long to) => (timeStamp2DateTime(from).Date - timeStamp2DateTime(to).Date).Days;

    /// <summary>Returns <paramref name="from"/> minus <paramref name="to"/> in whole days.</summary>
    public static int SubDay(DateTime from, DateTime to) => (from - to).Days;

    /// <summary>Separates thousands with dots: 1234567 becomes 1.234.567.</summary>
    public static string converMoney(long money) => money.ToString("#,##0", dots);
    public static string formatNumber(int number) => converMoney(number);
    public static string converMoneyK(int money) => converMoney(money >= 1000 ? money / 1000 : money);

    public static string convertMoneyToString(long money) => Helper.ConvertMoneyToString(money);

    /// <summary>Returns hours, minutes and seconds: 3725 becomes 1:02:05.</summary>
    public static string int2TimeString(int seconds) =>
        string.Create(CultureInfo.InvariantCulture, $"{seconds / 3600}:{seconds / 60 % 60:d2}:{seconds % 60:d2}");

    /// <summary>Returns the stored player name, or a random one that isn't stored.</summary>
    public static string genPlayerName()
    {
        var stored = Prefs.GetString("mem_name_player");
        if (stored != "") return stored;
        return $"Player_{Letter()}{Letter()}{Plain(GameHelper.CurrentTimeMilisReal() / 1000 % 10_000)}";
    }

    static bool IsSquarerThan(float limit)
    {
        var shorter = Math.Min(Screen.Width, Screen.Height);
        var longer = Math.Max(Screen.Width, Screen.Height);
        return shorter > 0 && longer / shorter < limit;
    }

    static char Letter() => (char)('a' + Dice.Shared.Next(26));
    static string Plain(long number) => number.ToString(CultureInfo.InvariantCulture);
}
