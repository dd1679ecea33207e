using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// The files that are written within <see cref="Prefs.Together"/>. They pass through the preference store: the one line that holds
/// all changes holds them, too, and only then they are written. After a kill in between, the next start writes them.
/// </summary>
static class HeldFiles
{
    const string Prefix = "file:", Deleted = "-";

    /// <summary>
    /// Files that the store on the disk holds: their content, or null once they are in their places. Whoever writes them anew
    /// goes through the store again, or the next start would bring back the older content.
    /// </summary>
    static readonly ConcurrentDictionary<string, string?> stored = new();

    [ThreadStatic] static Dictionary<string, string>? held;

    static HeldFiles() => Statics.OnReset(stored.Clear);

    public static void Begin() => held = [];

    /// <summary>Takes a file's new content; false when it is to be written at once.</summary>
    public static bool Take(string name, ReadOnlySpan<byte> content) => Takes(name) && Take(name, Convert.ToBase64String(content));

    /// <summary>Takes the end of a file; false when it is to be deleted at once.</summary>
    public static bool TakeEnd(string name) => Takes(name) && Take(name, Deleted);

    static bool Takes(string name) => held != null || stored.ContainsKey(name);

    static bool Take(string name, string content)
    {
        if (held != null) held[name] = content;
        else Prefs.Together(() => held![name] = content);
        return true;
    }

    /// <summary>Whether a file was taken and is not yet in its place, and its content.</summary>
    public static bool Has(string name, out byte[]? content)
    {
        content = null;
        if (held?.TryGetValue(name, out var text) != true && !stored.TryGetValue(name, out text) || text == null) return false;
        content = text == Deleted ? null : Convert.FromBase64String(text);
        return true;
    }

    /// <summary>Ends the taking; gives what belongs into the store, by key.</summary>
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

    /// <summary>Finds the files that the last game left in the store.</summary>
    public static void Find(Dictionary<string, object> values)
    {
        foreach (var (key, value) in values)
            if (key.StartsWith(Prefix, StringComparison.Ordinal))
                stored[key[Prefix.Length..]] = Convert.ToString(value, CultureInfo.InvariantCulture);
    }

    /// <summary>Brings the files to their places, as far as the disk takes them; gives the keys that the store no longer needs.</summary>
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

    /// <summary>The store on the disk is as the one in memory: it no longer holds what is in its place.</summary>
    public static void Settle()
    {
        foreach (var (name, content) in stored)
            if (content == null)
                stored.TryRemove(name, out _);
    }
}
