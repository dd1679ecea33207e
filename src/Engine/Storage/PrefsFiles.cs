using System.Text.Json;

namespace Engine;

/// <summary>
/// The files of the preference store: the whole store with a copy of itself, and a journal of what changed since.
/// A journal line is written at once, without waiting for the disk; the whole is replaced when the game pauses or ends.
/// </summary>
static class PrefsFiles
{
    const string Whole = "preferences.json";
    const string Copy = "preferences.copy.json";
    const string Journal = "preferences.journal";
    const long LongestJournal = 1 << 18;

    static FileStream? journal;

    /// <summary>The files lack a change; the next one brings the whole store again.</summary>
    static bool behind;

    public static Dictionary<string, object> Load()
    {
        var values = Read(Whole) ?? Read(Copy) ?? [];
        var lines = DataFolder.ReadText(Journal) ?? "";
        foreach (var line in lines.Split('\n', StringSplitOptions.RemoveEmptyEntries)) Apply(line, values);
        if (HeldFiles.Write(values).Count > 0 || lines != "") Replace(values);
        return values;
    }

    /// <summary>Notes changes that belong together; a null value is a deleted key.</summary>
    public static void Add(IEnumerable<KeyValuePair<string, object?>> changes, Dictionary<string, object> all)
    {
        try
        {
            journal ??= OpenJournal();
            journal.Write(PrefsFormat.Line(changes));
            DataFolder.Changed?.Invoke();
            if (behind || journal.Length > LongestJournal) Replace(all);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Fail(e);
        }
    }

    /// <summary>Replaces the whole store; only then is the journal no longer needed.</summary>
    public static void Replace(Dictionary<string, object> values)
    {
        try
        {
            var bytes = PrefsFormat.Write(values);
            DataFolder.Write(Whole, bytes);
            DataFolder.Write(Copy, bytes);
            Close();
            DataFolder.Delete(Journal);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Fail(e);
        }
    }

    public static void Close()
    {
        journal?.Dispose();
        journal = null;
        behind = false;
    }

    static FileStream OpenJournal()
    {
        Directory.CreateDirectory(DataFolder.Root);
        return new(DataFolder.PathOf(Journal), FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
    }

    static void Fail(Exception e)
    {
        if (!behind) Log.Error("the preferences can't be written", e);
        behind = true;
    }

    static Dictionary<string, object>? Read(string file)
    {
        if (DataFolder.Read(file) is not { } bytes) return null;
        try
        {
            return PrefsFormat.Read(bytes);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            DataFolder.KeepAside(file);
            return null;
        }
    }

    static void Apply(string line, Dictionary<string, object> values)
    {
        try
        {
            PrefsFormat.Apply(line, values);
        }
        catch (JsonException)
        {
            // The line that was being written when the game was killed.
            Log.Warn("the last change of the preferences is incomplete and was left out");
        }
    }
}
