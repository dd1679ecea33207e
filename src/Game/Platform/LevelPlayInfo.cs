namespace Platform;

/// <summary>Details of an ad event.</summary>
/// <param name="Network">The network that served the ad; empty when none did.</param>
public readonly record struct LevelPlayInfo(string AdUnitId, string Network, string Error);
