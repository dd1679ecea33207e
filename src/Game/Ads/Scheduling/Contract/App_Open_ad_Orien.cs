namespace duzero.sdk;

/// <summary>How the screen is held; adapters get it as a number.</summary>
public enum App_Open_ad_Orien { Orien_Portraid, Orien_Landscape }
