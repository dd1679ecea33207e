namespace Engine;

public static partial class DataFolder
{
    static FileStream? claim;

    /// <summary>
    /// Takes the folder for this process until it ends; false while another game plays in it.
    /// Where nothing can be written the game plays on a copy that is lost in the end, and the player is told.
    /// </summary>
    public static bool Claim()
    {
        try
        {
            Directory.CreateDirectory(Root);
            claim ??= new(PathOf("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            CanWrite();
        }
        catch (IOException) when (CanWrite())
        {
            return false;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            TellLoss(e);
            CopyAside();
        }
        return true;
    }

    static void CopyAside()
    {
        try
        {
            var (own, copy) = (Root, Directory.CreateTempSubdirectory("pimbrel-").FullName);
            AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(copy, recursive: true);
            Root = copy;
            if (Directory.Exists(own))
                foreach (var file in Directory.EnumerateFiles(own))
                    File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warn($"the game plays without any files: {e.Message}");
        }
    }

    /// <summary>Tries it with as much as a save needs: a full disk still takes empty files.</summary>
    static bool CanWrite()
    {
        try
        {
            Write("check", new byte[1 << 16]);
            Delete("check");
            return true;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            return false;
        }
    }
}
