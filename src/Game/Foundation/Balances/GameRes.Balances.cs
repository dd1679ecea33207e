namespace duzero.sdk;

public static partial class GameRes
{
    const int Missing = -100000234;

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
}
