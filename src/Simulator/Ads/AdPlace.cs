namespace Simulator;

/// <summary>
/// Position of an ad beside the game: 0 is the top, 2 the middle, anything else the bottom. The offsets from there are
/// fractions of the screen's size.
/// </summary>
public readonly record struct AdPlace(int Position, float OffsetX = 0, float OffsetY = 0);
