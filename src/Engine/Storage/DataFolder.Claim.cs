namespace Engine;

public static partial class DataFolder
{
    static FileStream? claim;

    /// <summary>Takes the folder for this process until it ends; false while another game plays in it. Where nothing can be written the player is told, and plays all the same.</summary>
    public static bool Claim()
    {
        // As much as a save needs: a full disk still takes empty files.
        var canWrite = Write("check", new byte[1 << 16]);
        Delete("check");
        try
        {
            claim ??= new(PathOf("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (IsRefusal(e))
        {
            return !canWrite;
        }
        return true;
    }
}
