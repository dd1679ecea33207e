using System.Text;
using duzero.sdk;

namespace Myapi;

public sealed partial class ApiManager
{
    const int MinCachedLength = 5;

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
}
