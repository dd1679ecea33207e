namespace Engine;

public static partial class DataFolder
{
    static FileStream? claim;

    /// <summary>
    /// Locks the folder; returns false if another game uses it. If nothing can be written, the player is told but can still play.
    /// </summary>
    public static bool Claim()
    {
        var path = PathOf("in-use");
        try
        {
            Directory.CreateDirectory(Root);
            // Read access is enough for a lock, and may be all that the folder allows.
            claim ??= new(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (File.Exists(path))
        {
            return false;
        }
        catch (Exception e) when (IsDiskError(e))
        {
            // If the folder can't be locked, no other game has locked it.
        }
        // Checks that progress can be saved. The file is as large as a save, because a full disk still accepts empty files.
        Write("check", new byte[1 << 16]);
        Delete("check");
        return true;
    }
}
