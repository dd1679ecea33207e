using System.Security.Cryptography;

namespace master;

/// <summary>
/// The password and the salt of the save files, from "save-key.json" in the data folder. The first start makes a pair of its own;
/// whoever brings files from elsewhere puts their pair there.
/// </summary>
public sealed record SaveKey(string Password, string Salt)
{
    const string FileName = "save-key.json";
    const string Letters = "abcdefghijklmnopqrstuvwxyz0123456789";

    static SaveKey? current;

    static SaveKey() => Statics.OnReset(static () => current = null);

    public static SaveKey Current => current ??= Load() ?? Make();

    static SaveKey? Load()
    {
        if (DataFolder.ReadText(FileName) is not { } text) return null;
        if (Json.TryRead(text, FileName, out SaveKey? key) && key is { Password.Length: > 0, Salt.Length: > 0 }) return key;
        DataFolder.KeepAside(FileName);
        return null;
    }

    static SaveKey Make()
    {
        var key = new SaveKey(RandomNumberGenerator.GetString(Letters, 19), RandomNumberGenerator.GetString(Letters, 13));
        DataFolder.WriteText(FileName, Json.Write(key));
        return key;
    }

    public override string ToString() => nameof(SaveKey);
}
