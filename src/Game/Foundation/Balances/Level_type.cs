namespace duzero.sdk;

/// <summary>The level counters of the player.</summary>
public enum Level_type { Common, Normal, Adventure, Classic }
