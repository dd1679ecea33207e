namespace duzero.sdk;

/// <summary>Position of a banner on the screen; passed to the networks as a number.</summary>
public enum AD_BANNER_POS { TOP, BOTTOM, CENTER, TOPDOWN }
