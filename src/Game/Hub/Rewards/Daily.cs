namespace Pimbrel;

/// <summary>A day of the daily gift.</summary>
public sealed class Daily
{
    /// <summary>Unique name; also part of the save key.</summary>
    public string DailyName = "";
    public int ticket;

    /// <summary>Whether the day was claimed in the current round of seven.</summary>
    public bool ISUnlocked
    {
        get => Prefs.GetBool("IsUnlocked_" + DailyName);
        set => Prefs.SetBool("IsUnlocked_" + DailyName, value);
    }
}
