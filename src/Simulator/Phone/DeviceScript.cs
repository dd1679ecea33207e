using System.Globalization;

namespace Simulator;

/// <summary>The "phone" member of the script.</summary>
public sealed class DeviceScript
{
    /// <summary>The player's own, where the system tells them; the language is that of its menus, not that of its numbers.</summary>
    public string Language = CultureInfo.CurrentUICulture is { Name: not "" } spoken ? spoken.TwoLetterISOLanguageName : "en";
    public string Country = CultureInfo.CurrentCulture is { Name: not "", IsNeutralCulture: false } local
        ? new RegionInfo(local.Name).TwoLetterISORegionName.ToLowerInvariant() : "us";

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
