namespace Myapi;

/// <summary>Sends requests with an id, and receives their results in two handlers.</summary>
public abstract class BaseApi
{
    public abstract void onLoadOk(long idRequest, string data);
    public abstract void onLoadErr(long idRequest, string err);

    public void GetRequest(long idRequest, string url, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        ApiManager.Instance!.getRequest(url, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    public void PostRequest(long idRequest, string url, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        ApiManager.Instance!.postRequest(url, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    public void PostRequest(long idRequest, string url, string data, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        ApiManager.Instance!.postRequest(url, data, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    public void PostRequest(long idRequest, string url, byte[] bytes, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        ApiManager.Instance!.postRequest(url, bytes, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    public void PostRequest(long idRequest, string url, Dictionary<string, string> field, Dictionary<string, string> dicfiles,
        int timeout = 0, bool isgetCache = false, bool isCache = false, string accessToken = "") =>
        ApiManager.Instance!.postRequest(url, field, dicfiles, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    public void PutRequest(long idRequest, string url, byte[] bytes, int timeout = 0, bool isgetCache = false, bool isCache = false,
        string accessToken = "") =>
        ApiManager.Instance!.putRequest(url, bytes, Result(idRequest), timeout, isgetCache, isCache, accessToken);

    Action<bool, string> Result(long idRequest) => (ok, text) =>
    {
        if (ok) onLoadOk(idRequest, text);
        else onLoadErr(idRequest, text);
    };
}
