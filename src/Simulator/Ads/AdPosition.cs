namespace Simulator;

/// <summary>
/// Position of an ad beside the game: 0 is the top, 2 the centre, anything else the bottom. The offsets from there are
/// fractions of the screen's size.
/// </summary>
public readonly record struct AdPosition(int Position, float OffsetX = 0, float OffsetY = 0);
