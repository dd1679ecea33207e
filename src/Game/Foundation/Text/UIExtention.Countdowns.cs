using duzero.sdk;
using time;

/// <summary>Countdowns. Call them repeatedly while the label is visible; each reports its end once every time the label is shown.</summary>
public static partial class UIExtention
{
    /// <summary>
    /// Shows the time left as "01H 30M", or as "01D 02H" from one day on. Times are in milliseconds, the start in Unix time.
    /// </summary>
    public static void CountTime(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        if (left > TimeSpan.Zero)
            txtTime.Text = left.Days < 1 ? $"{left.Hours:00}H {left.Minutes:00}M" : $"{left.Days:00}D {left.Hours:00}H";
        else ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    public static void CountTime(Label txtTime, DateTime startTime, DateTime endTime, Action? onTimeUp = null) =>
        CountTime(txtTime, MGTime.TicksToTimestamp(startTime.Ticks), (long)(endTime - startTime).TotalMilliseconds, onTimeUp);

    /// <summary>Shows the time left as "0D 01H 01M 01S".</summary>
    public static void CountTime2(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        txtTime.Text = $"{left.Days:#0}D {left.Hours:00}H {left.Minutes:00}M {left.Seconds:00}S";
        if (left <= TimeSpan.Zero) ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    /// <summary>Shows the time left as "01:30:00", without whole days.</summary>
    public static void CountTime3(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        if (left > TimeSpan.Zero) txtTime.Text = left.ToString(@"hh\:mm\:ss");
        else ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    /// <summary>Shows the time left in a sentence in the player's language.</summary>
    public static void CountTimeLeft(Label txtTime, long startTime, long timspan, Action? onTimeUp = null)
    {
        var left = Left(startTime, timspan);
        txtTime.SetText("time_left_x", 1, StateCapText.None, FormatText.F_String, left.ToString(@"dd\:hh\:mm\:ss"));
        if (left <= TimeSpan.Zero) ReportOnce(txtTime, startTime + timspan, onTimeUp);
    }

    static TimeSpan Left(long startTime, long timspan) => MGTime.MillisecondsToTimeSpan(startTime + timspan - MGTime.Clock());

    static void ReportOnce(Label text, long end, Action? onTimeUp)
    {
        if (onTimeUp == null) return;
        var reported = text.GetOrNull<ReportedEnd>() ?? text.Owner.Add<ReportedEnd>();
        if (reported.End == end) return;
        reported.End = end;
        onTimeUp();
    }
}
