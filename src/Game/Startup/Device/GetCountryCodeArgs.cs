namespace duzero.plugin.Android;

/// <summary>The country that the phone detected.</summary>
public sealed class GetCountryCodeArgs(string countryCode) : EventArgs
{
    public string CountryCode { get; } = countryCode;
}
