using System.Text;

namespace master;

/// <summary>Saves and loads objects as files in the data folder, plain or encrypted.</summary>
public static class SaveLoadUtil
{
    /// <summary>Files whose content couldn't be read. They are set aside before being overwritten.</summary>
    static readonly HashSet<string> unreadable = [];

    static SaveLoadUtil() => Statics.OnReset(unreadable.Clear);

    static string PASSWORD => SaveKey.Current.Password;
    static string SALT => SaveKey.Current.Salt;

    public static void SaveData<T>(T data, string fileName, bool isCacheStream, TypeSave typeSave)
    {
        if (PasswordFor(typeSave) is { } password) SerializeObjectToFile(data, fileName, password, isCacheStream);
    }

    /// <summary>Returns the object, or the type's default if the file is missing or can't be read.</summary>
    public static T? LoadData<T>(string fileName, bool isCacheStream, TypeSave typeSave) =>
        PasswordFor(typeSave) is { } password ? DeserializeObjectFromFile<T>(fileName, password, isCacheStream) : default;

    public static void SaveDataAsync<T>(T data, string fileName, bool isCacheStream, TypeSave typeSave) =>
        SaveData(data, fileName, isCacheStream, typeSave);

    public static async Task<T?> LoadDataAsync<T>(string fileName, bool isCacheStream, TypeSave typeSave)
    {
        if (PasswordFor(typeSave) is not { } password) return default;
        Log.Info("Start Load " + fileName);
        var data = await DeserializeObjectFromFileAsync<T>(fileName, password, isCacheStream);
        Log.Info("End Load " + fileName);
        return data;
    }

    /// <summary>Writes an object as JSON, unencrypted if the password is empty.</summary>
    public static void SerializeObjectToFile<T>(T data, string fileName, string password, bool isCacheStream)
    {
        if (data == null) return;
        var text = Json.Write(data);
        var bytes = password == "" ? Encoding.UTF8.GetBytes(text) : EncryptionHelper.Encrypt(text, password, SALT);
        if (bytes != null) SaveDataFS(bytes, fileName, isCacheStream);
    }

    public static T? DeserializeObjectFromFile<T>(string fileName, string password, bool isCacheStream) =>
        DeserializeBytes<T>(LoadDataFS(fileName, isCacheStream), fileName, password);

    public static async Task<T?> DeserializeObjectFromFileAsync<T>(string fileName, string password, bool isCacheStream) =>
        DeserializeBytes<T>(await LoadDataFSAsync(fileName, isCacheStream), fileName, password);

    static string? PasswordFor(TypeSave typeSave) => typeSave switch
    {
        TypeSave.None => "",
        TypeSave.Encryption => PASSWORD,
        _ => null,
    };

    static T? DeserializeBytes<T>(byte[]? bytes, string fileName, string password)
    {
        if (bytes == null)
        {
            Log.Info(fileName + " not exist, returning null");
            return default;
        }
        var text = password == "" ? Encoding.UTF8.GetString(bytes) : EncryptionHelper.Decrypt(bytes, password, SALT);
        if (text == "") Log.Warn("Can't decrypt file " + fileName);
        else if (Json.TryRead(text, fileName, out T? read)) return read;
        unreadable.Add(fileName);
        return default;
    }

    /// <summary>Writes bytes. They are always encrypted; <paramref name="typeSave"/> has no effect.</summary>
    public static void SaveDataBytes(byte[]? data, string fileName, bool isCacheStream, TypeSave typeSave) =>
        ByteToFile(data, fileName, PASSWORD, isCacheStream);

    public static byte[]? LoadDataBytes(string fileName, bool isCacheStream, TypeSave typeSave) =>
        ByteFromFile(fileName, PASSWORD, isCacheStream);

    public static void ByteToFile(byte[]? byteData, string fileName, string password, bool isCacheStream)
    {
        var bytes = byteData == null || password == "" ? byteData : EncryptionHelper.Encrypt(byteData, password, SALT);
        if (bytes != null) SaveDataFS(bytes, fileName, isCacheStream);
    }

    public static byte[]? ByteFromFile(string fileName, string password, bool isCacheStream)
    {
        var bytes = LoadDataFS(fileName, isCacheStream);
        if (bytes == null) Log.Info(fileName + " not exist, returning null");
        if (bytes == null || password == "") return bytes;
        var content = EncryptionHelper.DecryptToByte(bytes, password, SALT);
        if (content == null) unreadable.Add(fileName);
        return content;
    }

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
