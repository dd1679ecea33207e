namespace Game.Tests;

/// <summary>Copies of a player's folder after each file change: what a game killed at that moment leaves behind.</summary>
sealed class FolderSnapshots(string folder)
{
    readonly string copies = folder + "-snapshots";
    int count;

    public void Record(Action action)
    {
        DataFolder.Changed = Copy;
        try { action(); }
        finally { DataFolder.Changed = null; }
    }

    /// <summary>Checks each copy, then deletes them all.</summary>
    public void ForEach(Action<string> check)
    {
        Assert.NotEqual(0, count);
        for (var i = 0; i < count; i++) check(PathOf(i));
        Directory.Delete(copies, recursive: true);
    }

    void Copy()
    {
        var copy = Directory.CreateDirectory(PathOf(count)).FullName;
        count++;
        foreach (var file in Directory.GetFiles(folder)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
    }

    string PathOf(int index) => Path.Combine(copies, $"{index}");
}
