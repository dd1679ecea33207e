using System.Collections;
using System.Globalization;
using System.Net.Http.Headers;
using System.Text;
using duzero.sdk;
using Platform;

namespace Myapi;

/// <summary>
/// Sends the requests of the service layer and reports each result on the main thread: true and the reply, or false and
/// the error. Failed requests aren't retried.
/// </summary>
public sealed class ApiManager : SceneSingleton<ApiManager>
{
    /// <summary>Address of the game's backend.</summary>
    public const string baseAppUrl = "https://game.pimbrel.example";
    public const string API_GIFT_CODE = "checkgiftcode?";

    const string DatePattern = "ddd, dd MMM yyyy HH:mm:ss 'GMT'";
    const int MinCachedLength = 5;
    const float CacheDelay = 0.2f;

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
        const DateTimeStyles style = DateTimeStyles.AssumeUniversal;
        if (reply.Error == null && DateTimeOffset.TryParseExact(reply.Date, DatePattern, CultureInfo.InvariantCulture, style, out var time))
            return time.ToUnixTimeMilliseconds();
        var problem = reply.Error ?? $"invalid date \"{reply.Date}\"";
        Log.Warn($"mysdk: online time unavailable: {problem}");
        return -1;
    }

    public string getCache(string url) => getCacheData(url) is { } bytes ? Encoding.UTF8.GetString(bytes) : "";

    public byte[]? getCacheData(string url)
    {
        try
        {
            return DataFolder.Read(CacheFile(url));
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ApiManager-getCache err=" + e);
            return null;
        }
    }

    public void saveCache(string url, string dataurl)
    {
        if (dataurl.Length > MinCachedLength) saveCache(url, Encoding.UTF8.GetBytes(dataurl));
    }

    public void saveCache(string url, byte[] dataurl)
    {
        if (url.Length <= MinCachedLength || dataurl.Length <= MinCachedLength) return;
        try
        {
            DataFolder.Write(CacheFile(url), dataurl);
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ApiManager-saveCache err=" + e);
        }
    }

    static string CacheFile(string url) => $"{DownLoadUtil.CacheFolder}/{ImageLoader.url2nameData(url, 0)}";

    public void getRequest(string urlget, Action<bool, string>? result, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        Run(_getRequest(urlget, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _getRequest(string urlget, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Get, urlget, NoContent, result, timeout, isgetCache, isCache, accessToken);

    /// <summary>Requests the bytes of a file. The callback receives null on failure.</summary>
    public void getRequest(string urlget, Action<bool, byte[]?>? result, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        Run(_getRequest(urlget, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _getRequest(string urlget, Action<bool, byte[]?>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "")
    {
        if (isgetCache && Network.IsAvailable() && getCacheData(urlget) is { Length: > MinCachedLength } cached)
        {
            yield return Wait.Seconds(CacheDelay);
            result?.Invoke(true, cached);
            yield break;
        }
        var request = WebRequest.Send(() => Message(HttpMethod.Get, urlget, NoContent(), accessToken), timeout);
        yield return request.Done;
        result?.Invoke(request.Error == null, request.Error == null ? request.Bytes : null);
        if (isCache && request.Error == null) saveCache(urlget, request.Bytes);
    }

    public void postRequest(string urlpost, Action<bool, string>? result, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        Run(_postRequest(urlpost, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _postRequest(string urlpost, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        _postRequest(urlpost, "", result, timeout, isgetCache, isCache, accessToken);

    /// <summary>Sends a text, encoded like a form value.</summary>
    public void postRequest(string urlpost, string data, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        Run(_postRequest(urlpost, data, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _postRequest(string urlpost, string data, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Post, urlpost, () => new StringContent(FormText.Encode(data)), result, timeout, isgetCache, isCache,
            accessToken);

    public void postRequest(string urlpost, byte[] bytes, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        Run(_postRequest(urlpost, bytes, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _postRequest(string urlpost, byte[] bytes, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Post, urlpost, () => new ByteArrayContent(bytes), result, timeout, isgetCache, isCache, accessToken);

    /// <summary>Sends a form with text fields and files. Both dictionaries are keyed by field name; files are given by path.</summary>
    public void postRequest(string urlpost, Dictionary<string, string> field, Dictionary<string, string> dicfiles,
        Action<bool, string>? result, int timeout = 0, bool isgetCache = false, bool isCache = false, string accessToken = "") =>
        Run(_postRequest(urlpost, field, dicfiles, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _postRequest(string urlpost, Dictionary<string, string> field, Dictionary<string, string> dicfiles,
        Action<bool, string>? result, int timeout = 0, bool isgetCache = false, bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Post, urlpost, () => Form(field, dicfiles), result, timeout, isgetCache, isCache, accessToken);

    public void putRequest(string urlpush, byte[] bytes, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        Run(_putRequest(urlpush, bytes, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _putRequest(string urlpush, byte[] bytes, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Put, urlpush, () => new ByteArrayContent(bytes), result, timeout, isgetCache, isCache, accessToken);

    /// <summary>Adds the headers that every request needs.</summary>
    public void setHeader(HttpRequestMessage request, string accessToken)
    {
        request.Content!.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        if (accessToken.Length > 0) request.Headers.TryAddWithoutValidation("Authorization", "Bearer " + accessToken);
    }

    IEnumerator RequestText(HttpMethod method, string url, Func<HttpContent> content, Action<bool, string>? result, int timeout,
        bool isgetCache, bool isCache, string accessToken)
    {
        if (isgetCache && Network.IsAvailable() && getCache(url) is { Length: > MinCachedLength } cached)
        {
            yield return Wait.Seconds(CacheDelay);
            result?.Invoke(true, cached);
            yield break;
        }
        var request = WebRequest.Send(() => Message(method, url, content(), accessToken), timeout);
        yield return request.Done;
        result?.Invoke(request.Error == null, request.Error ?? request.Text);
        if (isCache && request.Error == null) saveCache(url, request.Text);
    }

    HttpRequestMessage Message(HttpMethod method, string url, HttpContent content, string accessToken)
    {
        var message = new HttpRequestMessage(method, url) { Content = content };
        setHeader(message, accessToken);
        return message;
    }

    static HttpContent NoContent() => new ByteArrayContent([]);

    static MultipartFormDataContent Form(Dictionary<string, string> fields, Dictionary<string, string> files)
    {
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields) form.Add(new StringContent(value, Encoding.UTF8), name);
        foreach (var (name, path) in files) form.Add(new ByteArrayContent(File.ReadAllBytes(path)), name, Path.GetFileName(path));
        return form;
    }
}
