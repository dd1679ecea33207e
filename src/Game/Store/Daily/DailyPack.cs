namespace duzero.sdk;

/// <summary>Saves and loads the state of a daily pack.</summary>
static class DailyPack
{
    public static void Load(PkgObject pack)
    {
        pack.countRcvDaily = Prefs.GetInt(Key(pack, "_dayrcv"));
        pack.dayPurchased = Prefs.GetInt(Key(pack, "_daypur"));
        pack.dayRcvFakeSub = Prefs.GetInt(Key(pack, "_dayrcvpur"));
    }

    public static void Save(PkgObject pack)
    {
        Prefs.SetInt(Key(pack, "_dayrcv"), pack.countRcvDaily);
        Prefs.SetInt(Key(pack, "_daypur"), pack.dayPurchased);
        Prefs.SetInt(Key(pack, "_dayrcvpur"), pack.dayRcvFakeSub);
    }

    static string Key(PkgObject pack, string suffix) => "iap_" + pack.id + suffix;
}
