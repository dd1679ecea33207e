namespace duzero.sdk;

/// <summary>A file that somebody waits for. The kind is 0 for a text, 1 for a picture, 2 for data.</summary>
public sealed record Object4DownloadUtil(string url, string path, int typeData, onDownloadFile? cb);
