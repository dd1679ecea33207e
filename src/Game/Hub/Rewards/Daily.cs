namespace Pimbrel;

/// <summary>A day of the daily gift.</summary>
public sealed class Daily
{
    /// <summary>Unique; the stem of its key.</summary>
    public string DailyName = "";
    public int ticket;

    /// <summary>Claimed in this round of seven days.</summary>
    public bool ISUnlocked
    {
        get => Prefs.GetInt("IsUnlocked_" + DailyName) == 1;
        set => Prefs.SetInt("IsUnlocked_" + DailyName, value ? 1 : 0);
    }
}
