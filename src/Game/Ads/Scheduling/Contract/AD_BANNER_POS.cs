namespace duzero.sdk;

/// <summary>Where a banner stands on the screen; adapters get it as a number.</summary>
public enum AD_BANNER_POS { TOP, BOTTOM, CENTER, TOPDOWN }
