namespace Fishing;

/// <summary>Falls apart at one cut, or takes many hits first.</summary>
public enum FishType { Normal, Special }
