using System.Globalization;

namespace Simulator;

/// <summary>The "phone" member of the script.</summary>
public sealed class DeviceScript
{
    public string Language = CultureInfo.CurrentCulture.TwoLetterISOLanguageName is "iv" ? "en" : CultureInfo.CurrentCulture.TwoLetterISOLanguageName;

    public string Country = CultureInfo.CurrentCulture.IsNeutralCulture || CultureInfo.CurrentCulture.Name == "" ? "us" : new RegionInfo(CultureInfo.CurrentCulture.Name).TwoLetterISORegionName.ToLowerInvariant();

    /// <summary>Whether the phone is in the maker's home country.</summary>
    public bool IsAtHome;

    /// <summary>Whether the consent form has to be shown; no real advertiser is behind these ads.</summary>
    public bool AsksForConsent;

    /// <summary>Advertising ids of test devices.</summary>
    public string[] TestDevices = [];

    public int FreeMemory = 4096;
    public int SystemVersion = 34;
    public double AnswerSeconds = 0.3;
}
