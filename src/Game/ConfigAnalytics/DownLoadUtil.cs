namespace duzero.sdk;

/// <summary>Files from the network. Nothing is fetched so far, so every request fails.</summary>
public static class DownLoadUtil
{
    internal const string CacheFolder = "caches";

    public static string pathCache() => DataFolder.PathOf(CacheFolder);

    public static void downloadText(string url, string path, onDownloadFile? cb = null) => cb?.Invoke(-1);
    public static void downloadImg(string url, string path, onDownloadFile? cb = null) => cb?.Invoke(-1);
}
