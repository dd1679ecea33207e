namespace duzero.sdk;

/// <summary>Receives 1 when the file is available, -1 when the download failed.</summary>
public delegate void onDownloadFile(int state);
