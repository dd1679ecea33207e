/*
 * Checks the calendar rules of MGTime, which works on Unix time in milliseconds and in UTC. The
 * tests set the static MGTime.Clock to a fixed moment and compare a last login with it, or pass a
 * timestamp straight to the static helpers.
 */
using System.Globalization;
using time;

namespace Game.Tests;

public sealed class ClockTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The added Z marks the text as UTC, so the time zone of the computer has no effect.
    /// </summary>
    static long At(string time) => DateTimeOffset.Parse(time + "Z", CultureInfo.InvariantCulture).ToUnixTimeMilliseconds();

    /// <summary>
    /// 1 March 2026 is a Sunday, so the first row crosses into a new week on Monday. New Year 2026
    /// falls on a Thursday and starts no week. A clock that was set back gives no new day, week or
    /// year.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01T23:59:59.999", "2026-03-02T00:00", "day week")]
    [InlineData("2026-03-02T00:00", "2026-03-02T23:59", "")]
    [InlineData("2026-03-02T00:00", "2026-03-08T23:59", "day")]
    [InlineData("2026-03-02T00:00", "2026-03-01T23:59", "")]
    [InlineData("2025-12-31T12:00", "2026-01-01T00:00", "day month year")]
    [InlineData("2024-01-10T12:00", "2023-02-10T12:00", "month")]
    [InlineData("1970-01-01T00:00", "2026-03-02T12:00", "day week month year")]
    public void A_new_day_week_month_or_year_begins_at_midnight_utc(string login, string now, string expected)
    {
        var clock = new SceneObject("clock").Add<MGTime>();
        MGTime.Clock = () => At(now);
        var lastLogin = At(login);
        var changes = new List<string>();
        if (clock.IsNewDay(lastLogin)) changes.Add("day");
        if (clock.IsNewWeek(lastLogin)) changes.Add("week");
        if (clock.IsNewMonth(lastLogin)) changes.Add("month");
        if (clock.IsNewYear(lastLogin)) changes.Add("year");
        Assert.Equal(expected, string.Join(' ', changes));
    }

    [Fact]
    public void The_first_and_last_days_of_weeks_and_months_are_found()
    {
        var wednesday = At("2024-02-14T15:30");
        Assert.Equal(At("2024-02-12T15:30"), MGTime.StartOfWeek(wednesday, DayOfWeek.Monday));
        Assert.Equal(wednesday, MGTime.StartOfWeek(wednesday, DayOfWeek.Wednesday));
        // The last Thursday before Wednesday the 14th is six days back, on the 8th. The time of
        // day is kept, unlike in StartOfMonth, which returns midnight.
        Assert.Equal(At("2024-02-08T15:30"), MGTime.StartOfWeek(wednesday, DayOfWeek.Thursday));
        Assert.Equal(At("2024-02-03T00:00"), MGTime.StartOfMonth(wednesday, 3));
        Assert.Equal(At("2024-02-29T23:59:59.999"), MGTime.EndOfMonth(wednesday));
        Assert.Equal(DayOfWeek.Thursday, MGTime.TimestampToWeekDays(0));
        Assert.Equal(wednesday, MGTime.TicksToTimestamp(MGTime.TimestampToTicks(wednesday)));
    }
}
