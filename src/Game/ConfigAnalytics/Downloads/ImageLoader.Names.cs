using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace duzero.sdk;

public sealed partial class ImageLoader
{
    // File systems take 255 bytes; some room is left for the name of a file that is being written.
    const int LongestName = 200;

    /// <summary>The name under which the cache keeps what an address gave: 0 a text, 1 a picture, else data.</summary>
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
