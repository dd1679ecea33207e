using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace duzero.sdk;

public sealed partial class ImageLoader
{
    // File systems allow 255 bytes; this leaves room for the suffix of a temporary file.
    const int MaxNameLength = 200;

    /// <summary>Returns the name of a URL's file in the cache. The type is 0 for text, 1 for an image, anything else for data.</summary>
    public static string url2nameData(string url, int typeData)
    {
        var extension = Extension().Match(url).Value;
        var start = Encoding.UTF8.GetBytes(url[..^extension.Length]);
        if (extension.Length == 0) extension = typeData switch { 0 => ".txt", 1 => ".jpg", _ => ".dat" };
        var name = Convert.ToBase64String(start).Replace('/', '_');
        return (name.Length > MaxNameLength ? Convert.ToHexString(SHA256.HashData(start)) : name) + extension;
    }

    [GeneratedRegex(@"\.\w{2,4}\z", RegexOptions.ECMAScript)]
    private static partial Regex Extension();
}
