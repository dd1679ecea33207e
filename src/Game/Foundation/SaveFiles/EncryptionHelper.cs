using System.Security.Cryptography;
using System.Text;

namespace master;

/// <summary>Encrypts save files with AES-256-CBC; the key is derived from a password and a salt. This only deters casual readers.</summary>
public static class EncryptionHelper
{
    const int Iterations = 1000;
    const int KeyLength = 32;
    const int BlockLength = 16;

    public static byte[]? Encrypt(string dataToEncrypt, string password, string salt) =>
        Encrypt(Encoding.Unicode.GetBytes(dataToEncrypt), password, salt);

    public static byte[]? Encrypt(byte[] data, string password, string salt) =>
        Try(() =>
        {
            using var aes = Create(password, salt, out var iv);
            return aes.EncryptCbc(data, iv);
        });

    /// <summary>Returns the text, or an empty string if the password or the salt doesn't match.</summary>
    public static string Decrypt(byte[] dataToDecrypt, string password, string salt) =>
        DecryptToByte(dataToDecrypt, password, salt) is { } bytes ? Encoding.Unicode.GetString(bytes) : "";

    public static byte[]? DecryptToByte(byte[] dataToDecrypt, string password, string salt) =>
        Try(() =>
        {
            using var aes = Create(password, salt, out var iv);
            return aes.DecryptCbc(dataToDecrypt, iv);
        });

    public static Task<string> DecryptAsync(byte[] dataToDecrypt, string password, string salt) =>
        Task.Run(() => Decrypt(dataToDecrypt, password, salt));

    static Aes Create(string password, string salt, out byte[] iv)
    {
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), Encoding.Unicode.GetBytes(salt), Iterations,
            HashAlgorithmName.SHA1, KeyLength);
        // The files of earlier versions use the start of the key as the initialisation vector.
        iv = aes.Key[..BlockLength];
        return aes;
    }

    static byte[]? Try(Func<byte[]> work)
    {
        try
        {
            return work();
        }
        catch (Exception e) when (e is CryptographicException or ArgumentException)
        {
            Log.Warn(e.ToString());
            return null;
        }
    }
}
