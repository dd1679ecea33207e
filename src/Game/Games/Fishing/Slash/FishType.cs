namespace Fishing;

/// <summary>How an item reacts to the blade: it falls apart at the first cut, or after many hits.</summary>
public enum FishType { Normal, Special }
