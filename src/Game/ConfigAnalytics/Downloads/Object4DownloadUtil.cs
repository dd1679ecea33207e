namespace duzero.sdk;

/// <summary>A queued download. The type is 0 for text, 1 for an image, 2 for data.</summary>
public sealed record Object4DownloadUtil(string url, string path, int typeData, onDownloadFile? cb);
