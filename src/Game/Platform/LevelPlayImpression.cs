namespace Platform;

/// <summary>An ad impression that earned money.</summary>
/// <param name="Revenue">In US dollars; null when it isn't known.</param>
public sealed record LevelPlayImpression(string Format, string AdUnitId, string Network, double? Revenue, string Country);
