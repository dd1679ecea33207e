namespace Engine;

/// <summary>
/// The files that are written within <see cref="Prefs.Together"/>. They pass through the preference store: the one line that holds
/// all changes holds them, too, and only then they are written. After a kill in between, the next start writes them.
/// </summary>
static class HeldFiles
{
    const string Prefix = "file:", Deleted = "-";

    /// <summary>Files that a full disk refused; they stay in the store until they are written anew.</summary>
    static readonly HashSet<string> late = [];

    [ThreadStatic] static Dictionary<string, string>? held;

    static HeldFiles() => Statics.OnReset(late.Clear);

    public static void Begin() => held = [];

    /// <summary>Takes a file's new content; false when the file is to be written at once.</summary>
    public static bool Take(string name, ReadOnlySpan<byte> content)
    {
        if (held != null) held[Prefix + name] = Convert.ToBase64String(content);
        return held != null;
    }

    /// <summary>Takes the end of a file; false when it is to be deleted at once.</summary>
    public static bool TakeEnd(string name)
    {
        if (held != null) held[Prefix + name] = Deleted;
        return held != null;
    }

    /// <summary>Whether a file was taken, and its content.</summary>
    public static bool Has(string name, out byte[]? content)
    {
        content = null;
        if (held == null || !held.TryGetValue(Prefix + name, out var text)) return false;
        content = text == Deleted ? null : Convert.FromBase64String(text);
        return true;
    }

    /// <summary>Ends the taking; gives what belongs into the store, by key.</summary>
    public static Dictionary<string, string> End()
    {
        var taken = held!;
        held = null;
        return taken;
    }

    /// <summary>Brings the files that stand in the store to their places; gives the keys that it no longer needs.</summary>
    public static List<string> Write(Dictionary<string, object> values)
    {
        var keys = values.Keys.Where(static key => key.StartsWith(Prefix, StringComparison.Ordinal)).ToList();
        foreach (var key in keys)
        {
            var name = key[Prefix.Length..];
            values.Remove(key, out var value);
            try
            {
                if (value as string is not { } content || content == Deleted) DataFolder.Delete(name);
                else if (!DataFolder.Write(name, Convert.FromBase64String(content)))
                {
                    values[key] = value;
                    late.Add(name);
                }
            }
            catch (Exception e) when (e is FormatException or ArgumentException)
            {
                Log.Error($"{name} can't be brought back", e);
            }
        }
        keys.RemoveAll(values.ContainsKey);
        return keys;
    }

    /// <summary>A file was written at last: what the store holds of it is out of date.</summary>
    public static void Forget(string name)
    {
        if (late.Remove(name)) Prefs.Delete(Prefix + name);
    }
}
