namespace time;

/// <summary>
/// The wall clock and calendar of packs, events and reports, in Unix milliseconds; days, weeks and months start at 00:00 UTC.
/// Daily gifts and weekly missions follow the player's local time instead.
/// </summary>
public sealed class MGTime : master.Singleton<MGTime>
{
    public const long Minute = 60_000, Hour = 60 * Minute, Day = 24 * Hour;

    static MGTime() => Statics.OnReset(static () => Clock = SystemClock);

    /// <summary>Source of the current time: the system clock, until the game sets the phone's.</summary>
    public static Func<long> Clock { get; set; } = SystemClock;

    public long GetUtcTime() => Clock();

    public bool IsNewDay(long timeLogin) => TimestampToDateTime(Clock()).Date > TimestampToDateTime(timeLogin).Date;

    public bool IsNewWeek(long timeLogin) => WeekStart(Clock()) - WeekStart(timeLogin) >= 7 * Day;

    public bool IsNewMonth(long timeLogin)
    {
        var now = TimestampToDateTime(Clock());
        var then = TimestampToDateTime(timeLogin);
        return now.Year > then.Year || now.Month > then.Month;
    }

    public bool IsNewYear(long timeLogin) => TimestampToDateTime(Clock()).Year > TimestampToDateTime(timeLogin).Year;

    public static long TimestampToTicks(long timstamp) => timstamp * TimeSpan.TicksPerMillisecond + DateTime.UnixEpoch.Ticks;
    public static long TicksToTimestamp(long ticks) => (ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerMillisecond;
    public static DateTime TicksToDateTime(long ticks) => new(ticks);
    public static DateTime TimestampToDateTime(long timstamp) => new(TimestampToTicks(timstamp));
    public static TimeSpan TicksToTimeSpan(long ticks) => new(ticks);
    public static TimeSpan MillisecondsToTimeSpan(long millisecond) => new(millisecond * TimeSpan.TicksPerMillisecond);
    public static DayOfWeek TimestampToWeekDays(long timestamp) => TimestampToDateTime(timestamp).DayOfWeek;

    /// <summary>Returns the same time of day on the most recent <paramref name="startOfWeek"/>.</summary>
    public static long StartOfWeek(long dt, DayOfWeek startOfWeek) => dt - (TimestampToWeekDays(dt) - startOfWeek + 7) % 7 * Day;

    public static long StartOfMonth(long timestamp, int startOfMonth)
    {
        var date = TimestampToDateTime(timestamp);
        return TicksToTimestamp(new DateTime(date.Year, date.Month, startOfMonth).Ticks);
    }

    /// <summary>Returns the last millisecond of the month.</summary>
    public static long EndOfMonth(long timestamp)
    {
        var date = TimestampToDateTime(timestamp);
        return StartOfMonth(timestamp, DateTime.DaysInMonth(date.Year, date.Month)) + Day - 1;
    }

    static long WeekStart(long timestamp) => StartOfWeek(timestamp - timestamp % Day, DayOfWeek.Monday);

    static long SystemClock() => Time.UtcNow.ToUnixTimeMilliseconds();
}
