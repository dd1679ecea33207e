namespace duzero.sdk;

/// <summary>The catalogue in use: a downloaded one if it is valid, otherwise the game's own.</summary>
static class StoreCatalogue
{
    public const string Downloaded = "files/cf_ina_ga.txt";
    const string BuiltIn = "Inapp/Android/data.json", AnyCountry = "default";
    const int EmptyFileLength = 9;

    /// <summary>Returns the catalogue of a country, or the default one if it has none.</summary>
    public static InappCountryOb Of(Dictionary<string, InappCountryOb> countries, string code) =>
        countries.GetValueOrDefault(code) ?? countries[AnyCountry];

    public static Dictionary<string, InappCountryOb> Load()
    {
        var builtIn = Read(Assets.Text(BuiltIn) ?? throw new FileNotFoundException(BuiltIn));
        if (DataFolder.ReadText(Downloaded) is not { Length: > EmptyFileLength } text) return builtIn;
        try
        {
            return AddBuiltInIds(RemoveInvalidIds(Read(text)), builtIn);
        }
        catch (Exception e) when (IsFormatError(e))
        {
            Log.Warn("mysdk: IAP invalid downloaded catalogue: " + e.Message);
            DataFolder.SetAside(Downloaded);
            return builtIn;
        }
    }

    public static bool IsValid(string? text)
    {
        try
        {
            return text != null && Read(text).Count > 0;
        }
        catch (Exception e) when (IsFormatError(e))
        {
            return false;
        }
    }

    static Dictionary<string, InappCountryOb> Read(string text)
    {
        var countries = new Dictionary<string, InappCountryOb>();
        InappUtil.parserDataSkus(text, countries);
        return countries.ContainsKey(AnyCountry) ? countries : throw new FormatException($"the catalogue has no \"{AnyCountry}\"");
    }

    /// <summary>
    /// Removes products with invalid store ids: prices are saved under these ids, which must not be the keys of other data.
    /// </summary>
    static Dictionary<string, InappCountryOb> RemoveInvalidIds(Dictionary<string, InappCountryOb> countries)
    {
        foreach (var country in countries.Values)
        {
            foreach (var product in country.listWithId.Values.Where(static p => !IsStoreId(p.sku)).ToList())
            {
                Log.Warn("mysdk: IAP invalid store id in downloaded catalogue: " + product.sku);
                country.listWithId.Remove(product.id);
                country.listWithSku.Remove(product.sku);
            }
        }
        return countries;
    }

    /// <summary>
    /// Keeps built-in store ids valid for products that now have new ones: orders may be pending, and subscriptions running.
    /// </summary>
    static Dictionary<string, InappCountryOb> AddBuiltInIds(Dictionary<string, InappCountryOb> countries,
        Dictionary<string, InappCountryOb> builtIn)
    {
        foreach (var country in countries.Values)
        {
            foreach (var original in builtIn[AnyCountry].listWithId.Values)
            {
                if (country.listWithId.TryGetValue(original.id, out var sold) && sold.typeInapp == original.typeInapp)
                    country.listWithSku.TryAdd(original.sku, sold);
            }
        }
        return countries;
    }

    /// <summary>Store ids are words joined by dots. All other stored keys have no dot, or have a colon.</summary>
    static bool IsStoreId(string sku) => sku.Contains('.') && sku.All(static c => char.IsAsciiLetterOrDigit(c) || c is '.' or '_' or '-');

    static bool IsFormatError(Exception e) => e is FormatException or OverflowException or ArgumentException;
}
