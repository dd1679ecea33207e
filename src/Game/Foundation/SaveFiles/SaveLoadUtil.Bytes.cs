namespace master;

public static partial class SaveLoadUtil
{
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
}
