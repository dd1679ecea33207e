namespace Fazzle;

/// <summary>A kind of ant, and its relative frequency; kind 0 carries the target load.</summary>
public readonly record struct ObjectDistribute(int id, int weight);
