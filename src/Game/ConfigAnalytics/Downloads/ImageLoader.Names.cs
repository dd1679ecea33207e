using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace duzero.sdk;

public sealed partial class ImageLoader
{
    // File systems allow 255 bytes; this leaves room for the suffix of a temporary file.
    const int LongestName = 200;

    /// <summary>Returns the name of a URL's file in the cache. The type is 0 for text, 1 for an image, anything else for data.</summary>
    public static string url2nameData(string url, int typeData)
    {
        var ending = Ending().Match(url).Value;
        var start = Encoding.UTF8.GetBytes(url[..^ending.Length]);
        if (ending.Length == 0) ending = typeData switch { 0 => ".txt", 1 => ".jpg", _ => ".dat" };
        var name = Convert.ToBase64String(start).Replace('/', '_');
        return (name.Length > LongestName ? Convert.ToHexString(SHA256.HashData(start)) : name) + ending;
    }

    [GeneratedRegex(@"\.\w{2,4}\z", RegexOptions.ECMAScript)]
    private static partial Regex Ending();
}
