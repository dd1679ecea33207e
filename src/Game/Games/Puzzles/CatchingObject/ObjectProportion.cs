namespace Fazzle;

/// <summary>A kind of falling object, and its relative frequency.</summary>
public sealed record ObjectProportion(Sprite sprite, int weight);
