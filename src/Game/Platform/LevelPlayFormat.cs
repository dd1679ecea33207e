namespace Platform;

/// <summary>Ad formats of the mediation SDK.</summary>
public enum LevelPlayFormat { Banner, Interstitial, Rewarded }
