namespace Simulator;

/// <summary>The "phone" member of the script.</summary>
public sealed class DeviceScript
{
    /// <summary>The phone's language; by default, that of the player's system.</summary>
    public string Language = Locale.Language;

    /// <summary>The phone's country; by default, that of the player's system.</summary>
    public string Country = Locale.Country;

    /// <summary>Whether the phone is in the publisher's home country.</summary>
    public bool IsAtHome;

    /// <summary>Whether to show the consent form. Off by default, because no real advertiser is behind these ads.</summary>
    public bool AsksForConsent;

    /// <summary>Whether notifications are already allowed at the first start; if not, the phone asks.</summary>
    public bool AllowsNotifications = true;

    /// <summary>Advertising ids of test devices.</summary>
    public string[] TestDevices = [];

    /// <summary>Free memory in megabytes.</summary>
    public int FreeMemory = 4096;

    /// <summary>The Android API level.</summary>
    public int SystemVersion = 34;
    public double AnswerSeconds = 0.3;
}
