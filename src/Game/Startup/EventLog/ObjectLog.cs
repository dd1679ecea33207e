using System.Globalization;

namespace Myapi;

/// <summary>An event that the backend has not taken yet, and its line in the log file.</summary>
public sealed class ObjectLog
{
    const string Separator = ";s;";

    /// <summary>When it was stored, in Unix milliseconds.</summary>
    public long logId;
    public string url = "";
    public string jsonData = "";
    public int tryCount;

    public string toString() => string.Create(CultureInfo.InvariantCulture, $"{logId}{Separator}{tryCount}{Separator}{url}{Separator}{jsonData}");

    /// <summary>Null for a line that is not one of the log's; throws where its numbers can't be read.</summary>
    public static ObjectLog? fromData(string line) => line.Split(Separator) is [var id, var tries, var url, var json]
        ? new ObjectLog { logId = long.Parse(id, CultureInfo.InvariantCulture), tryCount = int.Parse(tries, CultureInfo.InvariantCulture), url = url, jsonData = json }
        : null;
}
