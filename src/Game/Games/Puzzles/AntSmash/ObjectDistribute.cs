namespace Fazzle;

/// <summary>How often a kind of ant comes; kind 0 carries what is wanted.</summary>
public readonly record struct ObjectDistribute(int id, int weight);
