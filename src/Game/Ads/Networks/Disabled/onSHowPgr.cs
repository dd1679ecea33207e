namespace duzero.sdk;

/// <summary>Receives 1 if an ad is ready, or 0 if none loaded in time.</summary>
public delegate void onSHowPgr(int state);
