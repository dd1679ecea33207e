namespace Simulator;

/// <summary>The "phone" member of the script.</summary>
public sealed class DeviceScript
{
    /// <summary>The player's own, as his system tells them.</summary>
    public string Language = Locale.Language, Country = Locale.Country;

    /// <summary>Whether the phone is in the maker's home country.</summary>
    public bool IsAtHome;

    /// <summary>Whether the consent form has to be shown; no real advertiser is behind these ads.</summary>
    public bool AsksForConsent;

    /// <summary>Whether the player has allowed notifications before the first start; else the phone asks.</summary>
    public bool AllowsNotifications = true;

    /// <summary>Advertising ids of test devices.</summary>
    public string[] TestDevices = [];

    public int FreeMemory = 4096;
    public int SystemVersion = 34;
    public double AnswerSeconds = 0.3;
}
