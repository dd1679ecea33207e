namespace duzero.sdk;

/// <summary>Screen orientation; passed to the networks as a number.</summary>
public enum App_Open_ad_Orien { Orien_Portraid, Orien_Landscape }
