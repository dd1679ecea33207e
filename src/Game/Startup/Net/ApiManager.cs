using System.Collections;
using System.Globalization;

namespace Myapi;

/// <summary>
/// Sends the requests of the service layer and reports each result on the main thread: true and the reply, or false and
/// the error. Failed requests aren't retried.
/// </summary>
public sealed partial class ApiManager : SceneSingleton<ApiManager>
{
    /// <summary>Address of the game's backend.</summary>
    public const string baseAppUrl = "https://game.pimbrel.example";
    public const string API_GIFT_CODE = "checkgiftcode?";

    const string DatePattern = "ddd, dd MMM yyyy HH:mm:ss 'GMT'";

    public List<BaseApi> listApi { get; } = [];

    public T? checkApi<T>() where T : class => listApi.OfType<T>().FirstOrDefault();

    /// <summary>Asks a web server for the current time, in Unix milliseconds. The callback receives false and -1 on failure.</summary>
    public void getTimeOnline(Action<bool, long>? result, int timeOut) => Run(_getTimeOnline(result, timeOut));

    public IEnumerator _getTimeOnline(Action<bool, long>? result, int timeOut)
    {
        var request = WebRequest.Get(AppConfig.urlTimeOnline, timeOut);
        yield return request.Done;
        var time = ParseServerTime(request);
        result?.Invoke(time >= 0, time);
    }

    internal static long ParseServerTime(WebRequest reply)
    {
        if (reply.Error == null
            && DateTimeOffset.TryParseExact(reply.Date, DatePattern, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal,
            out var time))
            return time.ToUnixTimeMilliseconds();
        Log.Warn($"mysdk: online time unavailable: {reply.Error ?? $"invalid date \"{reply.Date}\""}");
        return -1;
    }
}
