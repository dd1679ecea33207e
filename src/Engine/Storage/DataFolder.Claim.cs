namespace Engine;

public static partial class DataFolder
{
    static FileStream? claim;

    /// <summary>Takes the folder for this process until it ends; false while another game plays in it. Where nothing can be written the player is told, and plays all the same.</summary>
    public static bool Claim()
    {
        var path = PathOf("in-use");
        try
        {
            Directory.CreateDirectory(Root);
            // To read is enough, and the folder may allow no more.
            claim ??= new(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (File.Exists(path))
        {
            return false;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            // Where nobody can claim the folder, nobody else has.
        }
        // As much as a save needs: a full disk still takes empty files.
        Write("check", new byte[1 << 16]);
        Delete("check");
        return true;
    }
}
