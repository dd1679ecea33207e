namespace duzero.sdk;

public static partial class SdkUtil
{
    const long MaxSeconds = 1_000_000_000_000;
    static long lastSteadyTime, clockCorrection;
    static readonly long secondsToMaxDate = (DateTime.MaxValue - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static long CurrentTimeMilis() => Time.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>Returns a time in milliseconds for measuring intervals within a run. Unlike the system clock, it never goes back.</summary>
    public static long SteadyMilis()
    {
        var now = CurrentTimeMilis();
        clockCorrection = Math.Max(clockCorrection, lastSteadyTime - now);
        return lastSteadyTime = now + clockCorrection;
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
}
