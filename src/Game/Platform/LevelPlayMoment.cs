namespace Platform;

/// <summary>What the mediation tells of an ad; the reward may come before or after the close.</summary>
public enum LevelPlayMoment { Loaded, LoadFailed, Displayed, DisplayFailed, Clicked, Rewarded, Closed }
