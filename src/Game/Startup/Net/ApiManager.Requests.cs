using System.Collections;
using System.Net.Http.Headers;
using System.Text;
using Platform;

namespace Myapi;

public sealed partial class ApiManager
{
    const float CacheDelay = 0.2f;

    public void getRequest(string urlget, Action<bool, string>? result, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        Run(_getRequest(urlget, result, timeout, isgetCache, isCache, accessToken));

    public IEnumerator _getRequest(string urlget, Action<bool, string>? result, int timeout = 0, bool isgetCache = false,
        bool isCache = false, string accessToken = "") =>
        RequestText(HttpMethod.Get, urlget, NoContent, result, timeout, isgetCache, isCache, accessToken);

    /// <summary>The callback receives null on failure.</summary>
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
