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
        var hadJournal = ApplyJournal(values);
        if (HeldFiles.Write(values).Count > 0 || hadJournal) Replace(values);
        return values;
    }

    static bool ApplyJournal(Dictionary<string, object> values)
    {
        try
        {
            var lines = (DataFolder.ReadText(Journal) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries);
            var isDamaged = false;
            for (var i = 0; i < lines.Length; i++)
            {
                if (PrefsFormat.TryApply(lines[i], values)) continue;
                // The last line may have been in writing when the game was killed.
                if (i == lines.Length - 1) Log.Warn("the last change of the preferences is incomplete and was left out");
                else isDamaged = true;
            }
            if (isDamaged) KeepAside(Journal);
            return lines.Length > 0;
        }
        catch (Exception e) when (DataFolder.IsRefusal(e))
        {
            KeepAside(Journal);
            return false;
        }
    }

    /// <summary>Notes changes that belong together; a null value is a deleted key.</summary>
    public static void Add(IEnumerable<KeyValuePair<string, object?>> changes, Dictionary<string, object> all)
    {
        try
        {
            Write(PrefsFormat.Line(changes));
            DataFolder.Changed?.Invoke();
            if (behind || journal is { Length: > LongestJournal }) Replace(all);
        }
        catch (Exception e) when (DataFolder.IsRefusal(e))
        {
            behind = true;
            DataFolder.TellLoss(e);
        }
    }

    /// <summary>Replaces the whole store; only then is the journal no longer needed.</summary>
    public static bool Replace(Dictionary<string, object> values)
    {
        var bytes = PrefsFormat.Write(values);
        if (!DataFolder.Write(Whole, bytes) || !DataFolder.Write(Copy, bytes))
        {
            behind = true;
            return false;
        }
        Close();
        DataFolder.Delete(Journal);
        return true;
    }

    public static void Close()
    {
        journal?.Dispose();
        journal = null;
        behind = false;
    }

    static void Write(byte[] line)
    {
        var file = journal ??= OpenJournal();
        var end = file.Length;
        try
        {
            file.Write(line);
        }
        catch (IOException)
        {
            // Half a line on a full disk would spoil the next one.
            file.SetLength(end);
            if (!DataFolder.MakeRoom()) throw;
            file.Write(line);
        }
    }

    static FileStream OpenJournal()
    {
        Directory.CreateDirectory(DataFolder.Root);
        return new(DataFolder.PathOf(Journal), FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
    }

    static Dictionary<string, object>? Read(string file)
    {
        try
        {
            if (DataFolder.Read(file) is not { } bytes) return null;
            if (PrefsFormat.Read(bytes) is { } values) return values;
        }
        catch (Exception e) when (DataFolder.IsRefusal(e))
        {
            Log.Warn($"{file}: {e.Message}");
        }
        KeepAside(file);
        return null;
    }

    static void KeepAside(string file) => DataFolder.TellDamage(DataFolder.KeepAside(file));
}
