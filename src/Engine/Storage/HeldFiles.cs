using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// Files written within <see cref="Prefs.Together"/>. They first go into the preference store, in the same journal line as all
/// other changes, and only then to their places. If the game is killed in between, the next start writes them.
/// </summary>
static class HeldFiles
{
    const string Prefix = "file:", Deleted = "-";

    /// <summary>
    /// Files that the store on disk contains: their content, or null once they are in their places. New versions of them also
    /// go through the store, or the next start would restore the old content.
    /// </summary>
    static readonly ConcurrentDictionary<string, string?> stored = new();

    [ThreadStatic] static Dictionary<string, string>? held;

    static HeldFiles() => Statics.OnReset(stored.Clear);

    public static void Begin() => held = [];

    /// <summary>Takes over writing a file; returns false if it has to be written directly.</summary>
    public static bool Take(string name, ReadOnlySpan<byte> content) => Takes(name) && Take(name, Convert.ToBase64String(content));

    /// <summary>Takes over deleting a file; returns false if it has to be deleted directly.</summary>
    public static bool TakeEnd(string name) => Takes(name) && Take(name, Deleted);

    static bool Takes(string name) => held != null || stored.ContainsKey(name);

    static bool Take(string name, string content)
    {
        if (held != null) held[name] = content;
        else Prefs.Together(() => held![name] = content);
        return true;
    }

    /// <summary>Returns whether a file was taken over and isn't in its place yet, and its content.</summary>
    public static bool Has(string name, out byte[]? content)
    {
        content = null;
        if (held?.TryGetValue(name, out var text) != true && !stored.TryGetValue(name, out text) || text == null) return false;
        content = text == Deleted ? null : Convert.FromBase64String(text);
        return true;
    }

    /// <summary>Stops taking over files; returns their entries for the store.</summary>
    public static IEnumerable<KeyValuePair<string, string>> End()
    {
        var taken = held!;
        held = null;
        foreach (var (name, content) in taken)
        {
            stored[name] = content;
            RefusedFiles.Forget(name);
        }
        return taken.Select(static file => KeyValuePair.Create(Prefix + file.Key, file.Value));
    }

    /// <summary>Finds the files that the last run left in the store.</summary>
    public static void Find(Dictionary<string, object> values)
    {
        foreach (var (key, value) in values)
            if (key.StartsWith(Prefix, StringComparison.Ordinal))
                stored[key[Prefix.Length..]] = Convert.ToString(value, CultureInfo.InvariantCulture);
    }

    /// <summary>Writes the files to their places, as far as the disk allows; returns the keys that the store no longer needs.</summary>
    public static List<string> Write()
    {
        var keys = new List<string>();
        foreach (var (name, content) in stored)
        {
            if (content == null || !TryWrite(name, content)) continue;
            stored[name] = null;
            keys.Add(Prefix + name);
        }
        return keys;
    }

    static bool TryWrite(string name, string content)
    {
        try
        {
            return content == Deleted ? DataFolder.TryDelete(name) : DataFolder.TryReplace(name, Convert.FromBase64String(content));
        }
        catch (Exception e) when (e is FormatException or ArgumentException)
        {
            Log.Error($"{name} can't be brought back", e);
            return true;
        }
    }

    /// <summary>Called when the store on disk equals the one in memory: it no longer contains files that are in their places.</summary>
    public static void Settle()
    {
        foreach (var (name, content) in stored)
            if (content == null)
                stored.TryRemove(name, out _);
    }
}
