namespace Simulator;

/// <summary>
/// Where an ad beside the game stands: 0 is the top, 2 the middle, anything else the bottom; the offset is a share of the
/// screen's size, counted from there.
/// </summary>
public readonly record struct AdPlace(int Position, float OffsetX = 0, float OffsetY = 0);
