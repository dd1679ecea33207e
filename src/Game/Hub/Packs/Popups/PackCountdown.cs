using time;

namespace master;

/// <summary>The time that is left of an offer, on its popup and on its button.</summary>
sealed class PackCountdown
{
    long shown = -1;

    /// <summary>False once the time is up.</summary>
    public bool Show(Label text, AbsIAPManager manager, DB_Pack pack)
    {
        if (pack.timeActive <= 0) return true;
        var left = manager.GetTimeActive(pack.type) / 1000 + pack.timeActive - MGTime.Clock() / 1000;
        if (left <= 0) return false;
        if (left != shown) text.Text = Write(TimeSpan.FromSeconds(shown = left));
        return true;
    }

    public static string Write(TimeSpan left) =>
        left.Days > 0 ? $"{left.Days:00}d:{left.Hours:00}h" : left.Hours > 0 ? $"{left.Hours:00}h:{left.Minutes:00}m" : $"{left.Minutes:00}:{left.Seconds:00}";
}
