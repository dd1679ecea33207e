using duzero.sdk;

namespace Game.Tests;

public sealed class SdkUtilTests
{
    [Theory]
    [InlineData(1_000_000_000_000, 9999)]
    [InlineData(1_000_000_000_001, 2001)]
    public void Large_timestamps_are_read_as_milliseconds(long time, int year) => Assert.Equal(year, SdkUtil.timeStamp2DateTime(time).Year);

    [Fact]
    public void SubDay_counts_calendar_days_between_timestamps_and_whole_days_between_dates()
    {
        static long At(int year, int month, int day) => SdkUtil.toTimestamp(new DateTime(year, month, day));
        Assert.Equal(1, SdkUtil.SubDay(At(2025, 1, 1), At(2024, 12, 31)));
        Assert.Equal(-1, SdkUtil.SubDay(At(2026, 3, 1), At(2026, 3, 2)));
        Assert.Equal(1, SdkUtil.SubDay(new DateTime(2026, 3, 3, 11, 0, 0), new DateTime(2026, 3, 1, 12, 0, 0)));
    }

    [Theory]
    [InlineData(999, "999", "999", "999")]
    [InlineData(9999, "9.999", "9", "9999")]
    [InlineData(10_000, "10.000", "10", "10K")]
    [InlineData(1_234_567, "1.234.567", "1.234", "1M")]
    public void Amounts_are_grouped_and_shortened(int amount, string grouped, string thousands, string shortened) =>
        Assert.Equal((grouped, thousands, shortened),
            (SdkUtil.formatNumber(amount), SdkUtil.converMoneyK(amount), SdkUtil.convertMoneyToString(amount)));

    [Fact]
    public void Seconds_are_formatted_as_hours_minutes_and_seconds() => Assert.Equal("1:02:05", SdkUtil.int2TimeString(3725));
}
