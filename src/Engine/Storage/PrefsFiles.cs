using System.Text;

namespace Engine;

/// <summary>
/// The files of the preference store: the whole store, a backup of it, and a journal of the changes since.
/// Journal lines are written at once, without flushing to disk; the whole store is replaced when the game pauses or ends.
/// </summary>
static class PrefsFiles
{
    const string MainFile = "preferences.json";
    const string BackupFile = "preferences.copy.json";
    const string JournalFile = "preferences.journal";
    const long MaxJournalLength = 1 << 18;

    /// <summary>
    /// Changes that aren't in the journal yet. If a full disk refuses them, they are written in one line with the next change,
    /// which could depend on them.
    /// </summary>
    static readonly Dictionary<string, object?> unwritten = [];

    static FileStream? journal;

    /// <summary>Whether the journal has unreadable lines; it is then set aside instead of being deleted.</summary>
    static bool isDamaged;

    public static Dictionary<string, object> Load()
    {
        var values = Read(MainFile) ?? Read(BackupFile) ?? [];
        if (ApplyJournal(values)) Replace(values);
        return values;
    }

    static bool ApplyJournal(Dictionary<string, object> values)
    {
        isDamaged = false;
        try
        {
            var bytes = DataFolder.Read(JournalFile) ?? [];
            var end = Array.LastIndexOf(bytes, (byte)'\n') + 1;
            foreach (var line in Encoding.UTF8.GetString(bytes, 0, end).Split('\n', StringSplitOptions.RemoveEmptyEntries))
                isDamaged |= !PrefsFormat.TryApply(line, values);
            if (end < bytes.Length) Truncate(end);
            return end > 0;
        }
        catch (Exception e) when (DataFolder.IsDiskError(e))
        {
            isDamaged = true;
            return true;
        }
    }

    /// <summary>Removes the last line, which a killed game left incomplete, so that the next one isn't appended to it.</summary>
    static void Truncate(int end)
    {
        Log.Warn($"{JournalFile}: incomplete last line ignored");
        using var file = File.OpenWrite(DataFolder.PathOf(JournalFile));
        file.SetLength(end);
    }

    /// <summary>Adds changes to the journal as one line; a null value deletes the key. Returns false if the disk refuses them.</summary>
    public static bool Add(IEnumerable<KeyValuePair<string, object?>> changes, Dictionary<string, object> all)
    {
        foreach (var (key, value) in changes) unwritten[key] = value;
        if (!TryWrite()) return false;
        if (journal is { Length: > MaxJournalLength }) Replace(all);
        return true;
    }

    static bool TryWrite()
    {
        if (unwritten.Count == 0) return true;
        try
        {
            Write(PrefsFormat.Line(unwritten));
        }
        catch (Exception e) when (DataFolder.IsDiskError(e))
        {
            DataFolder.ReportLoss(e);
            return false;
        }
        unwritten.Clear();
        DataFolder.Changed?.Invoke();
        return true;
    }

    /// <summary>Replaces the whole store, after which the journal is no longer needed.</summary>
    public static bool Replace(Dictionary<string, object> values)
    {
        // A journal that isn't deleted is applied to the new store at the next start; without the last changes, it would undo them.
        if (!TryWrite()) return false;
        var bytes = PrefsFormat.Write(values);
        if (!DataFolder.TryReplace(MainFile, bytes) || !DataFolder.TryReplace(BackupFile, bytes)) return false;
        Close();
        // If this fails, the old journal does no harm. It isn't deleted later, as that would delete newer changes with it.
        if (isDamaged) SetAside(JournalFile);
        else DataFolder.TryDelete(JournalFile);
        isDamaged = false;
        RefusedFiles.Retry();
        return true;
    }

    public static void Close()
    {
        journal?.Dispose();
        journal = null;
        unwritten.Clear();
    }

    static void Write(byte[] line)
    {
        var file = journal ??= OpenJournal();
        var end = file.Length;
        for (var isLastTry = false; ; isLastTry = true)
        {
            try
            {
                file.Write(line);
                return;
            }
            catch (IOException)
            {
                // On a full disk, an incomplete line would make the next one unreadable.
                file.SetLength(end);
                if (isLastTry || !DataFolder.FreeSpace()) throw;
            }
        }
    }

    static FileStream OpenJournal()
    {
        Directory.CreateDirectory(DataFolder.Root);
        return new(DataFolder.PathOf(JournalFile), FileMode.Append, FileAccess.Write,
            FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
    }

    static Dictionary<string, object>? Read(string file)
    {
        try
        {
            if (DataFolder.Read(file) is not { } bytes) return null;
            if (PrefsFormat.Read(bytes) is { } values) return values;
        }
        catch (Exception e) when (DataFolder.IsDiskError(e))
        {
            Log.Warn($"{file}: {e.Message}");
        }
        SetAside(file);
        return null;
    }

    static void SetAside(string file) => DataFolder.ReportDamage(DataFolder.SetAside(file));
}
