namespace master;

public static partial class SaveLoadUtil
{
    /// <summary>
    /// Replaces the whole file. No file stays open between calls, so <paramref name="cacheStream"/> and
    /// <paramref name="fileAccess"/> have no effect.
    /// </summary>
    public static void SaveDataFS(byte[] data, string fileName, bool cacheStream, FileAccess fileAccess = FileAccess.ReadWrite)
    {
        if (unreadable.Remove(fileName) && DataFolder.Has(fileName)) DataFolder.ReportDamage(DataFolder.SetAside(fileName));
        DataFolder.Write(fileName, data);
    }

    /// <summary>Returns the file's bytes, or null if it is missing or empty. A missing file is created empty.</summary>
    public static byte[]? LoadDataFS(string fileName, bool cacheStream, FileAccess fileAccess = FileAccess.ReadWrite)
    {
        var bytes = DataFolder.Read(fileName);
        if (bytes == null) DataFolder.Write(fileName, []);
        return bytes is { Length: > 0 } ? bytes : null;
    }

    public static Task<byte[]?> LoadDataFSAsync(string fileName, bool cacheStream, FileAccess fileAccess = FileAccess.ReadWrite) =>
        Task.Run(() => LoadDataFS(fileName, cacheStream, fileAccess));

    public static void DeleteFile(string? fileName)
    {
        if (string.IsNullOrEmpty(fileName) || !DataFolder.Has(fileName)) return;
        DataFolder.Delete(fileName);
    }

    public static string GetWritablePath(string relativeFilePath) => DataFolder.Root + "/" + relativeFilePath;

    /// <summary>Reads a file, by its path in the data folder or its full path. Returns null if it is missing.</summary>
    public static byte[]? LoadFile(string? filePath, bool isAbsolutePath)
    {
        if (string.IsNullOrEmpty(filePath)) return null;
        if (!isAbsolutePath) return DataFolder.Read(filePath);
        return File.Exists(filePath) ? File.ReadAllBytes(filePath) : null;
    }

    /// <summary>Writes a file and returns its full path.</summary>
    public static string? SaveFile(byte[] bytes, string? filePath, bool isAbsolutePath)
    {
        if (string.IsNullOrEmpty(filePath)) return null;
        if (!isAbsolutePath)
        {
            DataFolder.Write(filePath, bytes);
            return GetWritablePath(filePath);
        }
        Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);
        File.WriteAllBytes(filePath, bytes);
        return filePath;
    }
}
