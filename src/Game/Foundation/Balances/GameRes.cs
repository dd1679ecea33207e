namespace duzero.sdk;

/// <summary>The player's level counters and balances, kept in the preference store.</summary>
public static class GameRes
{
    const string Prefix = "game_res_";

    /// <summary>Returned for a balance that isn't stored; no balance has this value.</summary>
    const int Missing = -100000234;
    const int NotLoaded = -1;
    const string CommonKey = Prefix + "lv_cm";

    static int levelCommon = NotLoaded;

    static GameRes() => Statics.OnReset(static () =>
    {
        levelCommon = NotLoaded;
        Changed = null;
    });

    /// <summary>Raised after each successful change that is made with <c>isLog</c>.</summary>
    public static event Action<ResourceChange>? Changed;

    public static int getRes(RES_type type, int defaultva) => getRes(NameOf(type), defaultva);

    /// <summary>Returns a balance. A default other than 0 is stored as the starting balance on the first read.</summary>
    public static int getRes(string nameRes, int defaultva)
    {
        var balance = Prefs.GetInt(Prefix + nameRes, Missing);
        if (balance != Missing) return balance;
        if (defaultva != 0) Prefs.SetInt(Prefix + nameRes, defaultva);
        return defaultva;
    }

    public static int GetRes(DataTypeResource type, int defaultVal) => getRes(NameOf(type), defaultVal);

    /// <summary>Returns whether a change would leave the balance at 0 or more.</summary>
    public static bool isAddRes(RES_type type, int value) => isAddRes(NameOf(type), value);

    public static bool isAddRes(string nameRes, int value) => getRes(nameRes, 0) + (long)value >= 0;

    public static bool AddRes(RES_type type, int value, string desUpdate, bool isLog, float delayTime = 0,
        Action<int, int>? cbAddRes = null) =>
        AddRes(NameOf(type), value, desUpdate, isLog, delayTime, cbAddRes);

    /// <summary>
    /// Adds to a balance, or spends if the value is negative. Returns false, without any change, if the balance is too low.
    /// With a delay it returns true at once, and the callback later receives the balance before and after.
    /// </summary>
    public static bool AddRes(string nameRes, int value, string desUpdate, bool isLog, float delayTime = 0,
        Action<int, int>? cbAddRes = null)
    {
        if (delayTime <= 0) return doAddRes(nameRes, value, desUpdate, isLog, null);
        DelayedGrants.Add(new(nameRes, value), delayTime, () => doAddRes(nameRes, value, desUpdate, isLog, cbAddRes));
        return true;
    }

    /// <summary>Like the overload with a name, but also notifies the topic "resources_changed".</summary>
    public static bool AddRes(DataTypeResource type, int value, string desUpdate, bool isLog, float delayTime = 0,
        Action<int, int>? cbAddRes = null)
    {
        var nameRes = NameOf(type);
        if (delayTime <= 0) return AddAndNotify(null);
        DelayedGrants.Add(new(nameRes, value), delayTime, () => AddAndNotify(cbAddRes));
        return true;

        bool AddAndNotify(Action<int, int>? callback)
        {
            var done = doAddRes(nameRes, value, desUpdate, isLog, callback);
            Observer.Notify("resources_changed");
            return done;
        }
    }

    internal static bool doAddRes(string nameRes, int value, string desUpdate, bool isLog, Action<int, int>? cbAddRes)
    {
        var before = getRes(nameRes, 0);
        var after = Math.Min(before + (long)value, int.MaxValue);
        if (after < 0) return false;
        Prefs.SetInt(Prefix + nameRes, (int)after);
        if (isLog) Changed?.Invoke(new(nameRes, value, before, desUpdate));
        cbAddRes?.Invoke(before, (int)after);
        return true;
    }

    static string NameOf(RES_type type) => type.ToString().ToLowerInvariant();
    static string NameOf(DataTypeResource type) => DataTypeResource.ToKeyName(type.type, type.id);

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
        if (string.IsNullOrEmpty(nameLevel))
        {
            levelCommon = lv;
            Prefs.SetInt(CommonKey, lv);
        }
        else
        {
            Prefs.SetInt(LevelKey(nameLevel), lv);
        }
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
