namespace duzero.sdk;

public static partial class GameRes
{
    const int NotLoaded = -1;
    const string CommonKey = Prefix + "lv_cm";

    static int levelCommon = NotLoaded;

    /// <summary>Returns the common level, which rises whenever another level does. Ads, prompts and event logs depend on it.</summary>
    public static int LevelCommon()
    {
        if (levelCommon < 0) levelCommon = Prefs.GetInt(CommonKey, 1);
        return levelCommon;
    }

    public static int GetLevel(Level_type lvType) => lvType == Level_type.Common ? LevelCommon() : GetLevel(NameOf(lvType));

    public static int GetLevel(string? nameLevel) => string.IsNullOrEmpty(nameLevel) ? LevelCommon() : Prefs.GetInt(LevelKey(nameLevel), 1);

    public static void SetLevel(Level_type lvType, int lv) => SetLevel(lvType == Level_type.Common ? null : NameOf(lvType), lv);

    public static void SetLevel(string? nameLevel, int lv)
    {
        if (string.IsNullOrEmpty(nameLevel)) Prefs.SetInt(CommonKey, levelCommon = lv);
        else Prefs.SetInt(LevelKey(nameLevel), lv);
    }

    public static void IncreaseLevel(Level_type lvType) => IncreaseLevel(lvType == Level_type.Common ? null : NameOf(lvType));

    /// <summary>Raises a level, and the common level with it.</summary>
    public static void IncreaseLevel(string? nameLevel)
    {
        SetLevel(Level_type.Common, LevelCommon() + 1);
        if (!string.IsNullOrEmpty(nameLevel)) SetLevel(nameLevel, GetLevel(nameLevel) + 1);
    }

    /// <summary>Migrates the single level that early versions stored.</summary>
    public static void transLevelOld2New()
    {
        var old = Prefs.GetInt(Prefix + "level", 1);
        if (old > GetLevel(Level_type.Normal)) SetLevel(Level_type.Normal, old);
    }

    static string LevelKey(string name) => Prefix + "lv_" + name;
    static string NameOf(Level_type type) => type.ToString().ToLowerInvariant();
}
