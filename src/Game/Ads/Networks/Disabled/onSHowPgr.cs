namespace duzero.sdk;

/// <summary>1: an ad is there; 0: none came in time.</summary>
public delegate void onSHowPgr(int state);
