using System.Globalization;

namespace Myapi;

/// <summary>An event that the backend hasn't accepted yet, and its line in the log file.</summary>
public sealed class ObjectLog
{
    const string Separator = ";s;";

    /// <summary>When the event was stored, in Unix milliseconds.</summary>
    public long logId;
    public string url = "";
    public string jsonData = "";
    public int tryCount;

    public string toString() =>
        string.Create(CultureInfo.InvariantCulture, $"{logId}{Separator}{tryCount}{Separator}{url}{Separator}{jsonData}");

    /// <summary>Parses a line of the log file. Returns null if it has another format, and throws if its numbers are invalid.</summary>
    public static ObjectLog? fromData(string line)
    {
        if (line.Split(Separator) is not [var id, var tries, var url, var json]) return null;
        return new ObjectLog
        {
            logId = long.Parse(id, CultureInfo.InvariantCulture),
            tryCount = int.Parse(tries, CultureInfo.InvariantCulture),
            url = url,
            jsonData = json,
        };
    }
}
