namespace duzero.sdk;

/// <summary>As <see cref="AdCallBack"/>, with the size of a banner.</summary>
public delegate void AdBnCallBack(AD_State state, int w, int h);
