using System.Text;

namespace master;

/// <summary>Saves and loads objects as files in the data folder, plain or encrypted.</summary>
public static partial class SaveLoadUtil
{
    /// <summary>Files whose content couldn't be read. They are set aside before being overwritten.</summary>
    static readonly HashSet<string> unreadable = [];

    static SaveLoadUtil() => Statics.OnReset(unreadable.Clear);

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

    static string PASSWORD => SaveKey.Current.Password;
    static string SALT => SaveKey.Current.Salt;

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
}
