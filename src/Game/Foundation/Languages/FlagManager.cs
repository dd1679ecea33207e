namespace duzero.sdk;

/// <summary>Flag images by country code. Nothing in the game uses this.</summary>
public sealed class FlagManager
{
    static readonly Lock obSynch = new();
    static FlagManager? instance;

    readonly List<string> listFlagSuport = ["us"];

    public static FlagManager Instance()
    {
        lock (obSynch) return instance ??= new FlagManager();
    }

    public bool hasFlag(string contrycode) => listFlagSuport.Contains(contrycode);

    public string getRanDomFlagSuport() => listFlagSuport[Dice.Shared.Next(listFlagSuport.Count)];

    /// <summary>Returns the flag of the country, otherwise that of the default country, otherwise null.</summary>
    public Sprite? getFlagSprite(string countryCode, string defaultcode) => Flag(countryCode) ?? Flag(defaultcode);

    // Textures and sprites are the same here.
    public Sprite? getFlagTexture(string countryCode, string defaultcode) => getFlagSprite(countryCode, defaultcode);

    static Sprite? Flag(string code) => Assets.Has($"Flags/{code}.svg") ? Assets.Sprite($"Flags/{code}") : null;
}
