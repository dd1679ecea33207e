namespace duzero.sdk;

public static partial class SdkUtil
{
    const long LastSecond = 1_000_000_000_000;
    static long steadyBefore, setBackBy;
    static readonly long longest = (DateTime.MaxValue - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static long CurrentTimeMilis() => Time.UtcNow.ToUnixTimeMilliseconds();

    /// <summary>For gaps between two moments of a run: like the computer's clock, but it goes on when that is set back.</summary>
    public static long SteadyMilis()
    {
        var now = CurrentTimeMilis();
        setBackBy = Math.Max(setBackBy, steadyBefore - now);
        return steadyBefore = now + setBackBy;
    }

    /// <summary>Unix milliseconds of the date's own clock reading, without conversion between time zones.</summary>
    public static long toTimestamp(DateTime datetime) => time.MGTime.TicksToTimestamp(datetime.Ticks);

    /// <summary>Takes seconds, or milliseconds when the value is too large for seconds.</summary>
    public static DateTime timeStamp2DateTime(long secondsUTC) =>
        secondsUTC <= LastSecond ? DateTime.UnixEpoch.AddSeconds(Math.Min(secondsUTC, longest)) : DateTime.UnixEpoch.AddMilliseconds(secondsUTC);

    public static TimeSpan MillisecondToTimeSpan(long millisecond) => TimeSpan.FromMilliseconds(millisecond);

    /// <summary>Calendar days between two moments, in UTC.</summary>
    public static int SubDay(long from, long to) => (timeStamp2DateTime(from).Date - timeStamp2DateTime(to).Date).Days;

    /// <summary>Whole days that have passed.</summary>
    public static int SubDay(DateTime from, DateTime to) => (from - to).Days;
}
