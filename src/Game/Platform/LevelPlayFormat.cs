namespace Platform;

public enum LevelPlayFormat { Banner, Interstitial, Rewarded }
