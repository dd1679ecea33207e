namespace Fazzle;

/// <summary>A kind of thing that falls, and how often it comes beside the others.</summary>
sealed record ObjectProportion(Sprite sprite, int weight);
