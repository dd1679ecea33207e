namespace duzero.sdk;

/// <summary>The catalogue of one country.</summary>
public sealed class InappCountryOb(string countryCode)
{
    public readonly string countryCode = countryCode;
    public readonly Dictionary<string, PkgObject> listWithId = [], listWithSku = [];
}
