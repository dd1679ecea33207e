namespace Platform;

/// <summary>Events in the life cycle of an ad; the reward may come before or after the close.</summary>
public enum LevelPlayEvent { Loaded, LoadFailed, Displayed, DisplayFailed, Clicked, Rewarded, Closed }
