using System.Collections.Concurrent;
using System.Globalization;

namespace Engine;

/// <summary>
/// Files written within <see cref="Prefs.Atomically"/>. They first go into the preference store, in the same journal line as all
/// other changes, and only then to their own paths. If the game is killed in between, the next start writes them.
/// </summary>
static class StagedFiles
{
    const string Prefix = "file:", Deleted = "-";

    /// <summary>
    /// Files that the store on disk contains: their content, or null once they are written. New versions of them also
    /// go through the store, or the next start would restore the old content.
    /// </summary>
    static readonly ConcurrentDictionary<string, string?> stored = new();

    [ThreadStatic] static Dictionary<string, string>? staged;

    static StagedFiles() => Statics.OnReset(stored.Clear);

    public static void Begin() => staged = [];

    /// <summary>Stages a file if it has to go through the store; returns false if it has to be written directly.</summary>
    public static bool TryStage(string name, ReadOnlySpan<byte> content)
    {
        if (!MustStage(name)) return false;
        Stage(name, Convert.ToBase64String(content));
        return true;
    }

    /// <summary>
    /// Stages the deletion of a file if it has to go through the store; returns false if the file has to be deleted directly.
    /// </summary>
    public static bool TryStageDeletion(string name)
    {
        if (!MustStage(name)) return false;
        Stage(name, Deleted);
        return true;
    }

    static bool MustStage(string name) => staged != null || stored.ContainsKey(name);

    static void Stage(string name, string content)
    {
        if (staged != null) staged[name] = content;
        else Prefs.Atomically(() => staged![name] = content);
    }

    /// <summary>Returns whether a file is staged and not written yet, and its content.</summary>
    public static bool Has(string name, out byte[]? content)
    {
        var text = staged?.GetValueOrDefault(name) ?? stored.GetValueOrDefault(name);
        content = text is null or Deleted ? null : Convert.FromBase64String(text);
        return text != null;
    }

    /// <summary>Stops staging files; returns their entries for the store.</summary>
    public static IEnumerable<KeyValuePair<string, string>> End()
    {
        var files = staged!;
        staged = null;
        foreach (var (name, content) in files)
        {
            stored[name] = content;
            RefusedFiles.Remove(name);
        }
        return files.Select(static file => KeyValuePair.Create(Prefix + file.Key, file.Value));
    }

    /// <summary>Finds the files that the last run left in the store.</summary>
    public static void Load(Dictionary<string, object> values)
    {
        foreach (var (key, value) in values)
        {
            if (key.StartsWith(Prefix, StringComparison.Ordinal))
                stored[key[Prefix.Length..]] = Convert.ToString(value, CultureInfo.InvariantCulture);
        }
    }

    /// <summary>Writes the files to their own paths, as far as the disk allows; returns the keys that the store no longer needs.</summary>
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
            Log.Error($"can't restore {name}", e);
            return true;
        }
    }

    /// <summary>
    /// Called when the store on disk equals the one in memory: it no longer contains files that were written to their own paths.
    /// </summary>
    public static void DiscardWritten()
    {
        foreach (var (name, content) in stored)
        {
            if (content == null)
                stored.TryRemove(name, out _);
        }
    }
}
