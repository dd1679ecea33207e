using System.Globalization;

namespace Engine;

/// <summary>
/// The preference store: integers, floats and strings by key. Reading another type converts the value if possible and
/// otherwise returns the fallback. A change is in the data folder when the call returns, so a killed game loses nothing.
/// </summary>
public static class Prefs
{
    static Dictionary<string, object>? values;
    static Dictionary<string, object?>? batch;

    static Prefs() => Statics.OnReset(Clear);

    static Dictionary<string, object> Values => values ?? Load();

    public static int GetInt(string key, int fallback = 0) => Values.GetValueOrDefault(key) switch
    {
        int number => number,
        float number => ToInt(number) ?? fallback,
        string text when int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) => number,
        string text => Number(text) is { } number ? ToInt(number) ?? fallback : fallback,
        _ => fallback,
    };

    public static float GetFloat(string key, float fallback = 0) => Values.GetValueOrDefault(key) switch
    {
        float number => number,
        int number => number,
        string text => Number(text) ?? fallback,
        _ => fallback,
    };

    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key) switch
    {
        string text => text,
        int number => number.ToString(CultureInfo.InvariantCulture),
        float number => number.ToString(CultureInfo.InvariantCulture),
        _ => fallback,
    };

    /// <summary>Returns a number that may be too large for an int, such as a timestamp; it is stored as a string.</summary>
    public static long GetLong(string key) =>
        long.TryParse(GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Returns a yes/no value, which is stored as 1 or 0.</summary>
    public static bool GetBool(string key, bool fallback = false) => GetInt(key, fallback ? 1 : 0) == 1;

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetString(string key, string? value) => Set(key, value ?? "");
    public static void SetLong(string key, long value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));
    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    /// <summary>
    /// Stores all changes that the action makes as one, including those to files in the data folder:
    /// a killed game keeps all of them or none.
    /// </summary>
    public static void Atomically(Action change)
    {
        if (batch != null)
        {
            change();
            return;
        }
        var all = Values;
        var changes = new Dictionary<string, object?>();
        batch = changes;
        StagedFiles.Begin();
        try
        {
            change();
        }
        finally
        {
            batch = null;
            foreach (var (key, content) in StagedFiles.End())
            {
                all[key] = content;
                changes[key] = content;
            }
            if (changes.Count > 0 && SaveChanges(changes)) WriteFiles();
        }
    }

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key)
    {
        if (Values.Remove(key)) RecordChange(key, null);
    }

    /// <summary>
    /// Writes the whole store to disk; also called when the game pauses or ends. Does nothing within <see cref="Atomically"/>.
    /// </summary>
    /// <returns>Whether everything has been flushed to disk, so that even a power cut loses nothing.</returns>
    public static bool Save()
    {
        if (batch != null) return false;
        if (values == null) return true;
        if (!PrefsFiles.Replace(values)) return false;
        StagedFiles.DiscardWritten();
        WriteFiles();
        return true;
    }

    /// <summary>Discards the values in memory; the next read loads them from the data folder.</summary>
    static void Clear()
    {
        values = null;
        PrefsFiles.Close();
    }

    static Dictionary<string, object> Load()
    {
        values = PrefsFiles.Load();
        StagedFiles.Load(values);
        WriteFiles();
        return values;
    }

    static void Set(string key, object value)
    {
        if (Values.TryGetValue(key, out var current) && current.Equals(value)) return;
        Values[key] = value;
        RecordChange(key, value);
    }

    static void RecordChange(string key, object? value)
    {
        if (batch != null) batch[key] = value;
        else SaveChanges([new(key, value)]);
    }

    /// <summary>Saves changes; returns whether all changes up to now are in the data folder.</summary>
    static bool SaveChanges(IEnumerable<KeyValuePair<string, object?>> changes)
    {
        if (!PrefsFiles.Add(changes, Values)) return false;
        StagedFiles.DiscardWritten();
        return true;
    }

    /// <summary>
    /// Writes files from the store to their own paths. The store must be saved first:
    /// a game killed in between would otherwise keep the files, but lose the changes that belong to them.
    /// </summary>
    static void WriteFiles()
    {
        var written = StagedFiles.Write();
        if (written.Count == 0) return;
        foreach (var key in written) Values.Remove(key);
        SaveChanges(written.Select(static key => new KeyValuePair<string, object?>(key, null)));
    }

    static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;

    static int? ToInt(float number) => Math.Abs(number) < int.MaxValue ? (int)number : null;
}
