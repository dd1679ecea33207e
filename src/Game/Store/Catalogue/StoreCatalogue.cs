namespace duzero.sdk;

/// <summary>The catalogue that counts: a downloaded one where it is sound, else the game's own.</summary>
static class StoreCatalogue
{
    public const string Downloaded = "files/cf_ina_ga.txt";
    const string BuiltIn = "Inapp/Android/data.json", AnyCountry = "default";
    const int LongestEmptyFile = 9;

    /// <summary>The catalogue of a country or, where it has none of its own, the common one.</summary>
    public static InappCountryOb Of(Dictionary<string, InappCountryOb> countries, string code) => countries.GetValueOrDefault(code) ?? countries[AnyCountry];

    public static Dictionary<string, InappCountryOb> Load()
    {
        var builtIn = Read(Assets.Text(BuiltIn) ?? throw new FileNotFoundException(BuiltIn));
        if (DataFolder.ReadText(Downloaded) is not { Length: > LongestEmptyFile } text) return builtIn;
        try
        {
            return KnownIn(Read(text), builtIn);
        }
        catch (Exception e) when (IsDamage(e))
        {
            Log.Warn("mysdk: IAP the downloaded catalogue can't be used: " + e.Message);
            DataFolder.KeepAside(Downloaded);
            return builtIn;
        }
    }

    /// <summary>Whether a text is a whole catalogue.</summary>
    public static bool IsSound(string? text)
    {
        try
        {
            return text != null && Read(text).Count > 0;
        }
        catch (Exception e) when (IsDamage(e))
        {
            return false;
        }
    }

    static Dictionary<string, InappCountryOb> Read(string text)
    {
        var countries = new Dictionary<string, InappCountryOb>();
        InappUtil.parserDataSkus(text, countries);
        return countries.ContainsKey(AnyCountry) ? countries : throw new FormatException($"a catalogue needs a \"{AnyCountry}\"");
    }

    /// <summary>What comes from outside may change prices and contents, but adds no product that the game doesn't know.</summary>
    static Dictionary<string, InappCountryOb> KnownIn(Dictionary<string, InappCountryOb> countries, Dictionary<string, InappCountryOb> builtIn)
    {
        foreach (var country in countries.Values)
            foreach (var product in country.listWithId.Values.Where(p => !builtIn[AnyCountry].listWithSku.TryGetValue(p.sku, out var own) || (own.id, own.typeInapp) != (p.id, p.typeInapp)).ToList())
            {
                Log.Warn("mysdk: IAP the downloaded catalogue has an unknown product: " + product.id);
                country.listWithId.Remove(product.id);
                country.listWithSku.Remove(product.sku);
            }
        return countries;
    }

    static bool IsDamage(Exception e) => e is FormatException or OverflowException or ArgumentException;
}
