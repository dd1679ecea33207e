namespace duzero.sdk;

/// <summary>Receives the states of an ad request, always on the game's thread.</summary>
public delegate void AdCallBack(AD_State state);
