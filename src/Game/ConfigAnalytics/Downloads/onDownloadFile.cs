namespace duzero.sdk;

/// <summary>Hears 1 when the file is there, -1 when it couldn't be fetched.</summary>
public delegate void onDownloadFile(int state);
