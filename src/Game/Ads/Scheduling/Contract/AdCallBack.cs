namespace duzero.sdk;

/// <summary>Hears what becomes of an ad request, always on the game's thread.</summary>
public delegate void AdCallBack(AD_State state);
