namespace Engine;

/// <summary>Files that a full or locked disk refused, kept in memory so that the game can still use them.</summary>
static class RefusedFiles
{
    static readonly Dictionary<string, byte[]?> files = [];

    static RefusedFiles() => Statics.OnReset(static () => { lock (files) files.Clear(); });

    /// <summary>Keeps a file in memory; null content means that it was deleted.</summary>
    public static void Add(string name, byte[]? content)
    {
        lock (files) files[name] = content;
    }

    public static void Remove(string name)
    {
        lock (files) files.Remove(name);
    }

    /// <summary>Returns whether a change to a file was refused, and the content; null if the file was deleted.</summary>
    public static bool Has(string name, out byte[]? content)
    {
        lock (files) return files.TryGetValue(name, out content);
    }

    /// <summary>Retries all files; called once the disk accepts files again.</summary>
    public static void Retry()
    {
        KeyValuePair<string, byte[]?>[] pending;
        lock (files)
        {
            if (files.Count == 0) return;
            pending = [.. files];
            files.Clear();
        }
        foreach (var (name, content) in pending)
        {
            if (content == null) DataFolder.Delete(name);
            else DataFolder.Write(name, content);
        }
    }
}
