using System.Security.Cryptography;

namespace master;

/// <summary>
/// Password and salt of the save files, from "save-key.json" in the data folder. The first start generates them;
/// to use save files from elsewhere, put their password and salt there.
/// </summary>
public sealed record SaveKey(string Password, string Salt)
{
    const string FileName = "save-key.json", Copy = "save-key.copy.json";
    const string Letters = "abcdefghijklmnopqrstuvwxyz0123456789";

    static readonly Lock currentLock = new();
    static SaveKey? current;

    static SaveKey() => Statics.OnReset(static () => current = null);

    /// <summary>The key; also read by other threads, which must not generate a second one.</summary>
    public static SaveKey Current
    {
        get
        {
            lock (currentLock)
            {
                current ??= Store(Read(FileName) ?? Read(Copy) ?? New());
                return current;
            }
        }
    }

    static SaveKey? Read(string file)
    {
        if (DataFolder.ReadText(file) is not { } text) return null;
        if (Json.TryRead(text, file, out SaveKey? key) && key is { Password.Length: > 0, Salt.Length: > 0 }) return key;
        DataFolder.SetAside(file);
        return null;
    }

    static SaveKey New() => new(RandomNumberGenerator.GetString(Letters, 19), RandomNumberGenerator.GetString(Letters, 13));

    /// <summary>Stores the key in two files, because without it all save files would be lost.</summary>
    static SaveKey Store(SaveKey key)
    {
        foreach (var file in new[] { FileName, Copy })
        {
            if (Read(file) != key) DataFolder.WriteText(file, Json.Write(key));
        }
        return key;
    }

    // Keeps the password out of the log.
    public override string ToString() => nameof(SaveKey);
}
