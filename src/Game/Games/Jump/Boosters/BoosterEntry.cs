namespace PimbrelJump;

/// <summary>What a booster costs, in tickets.</summary>
public sealed record BoosterEntry(BoosterType type, int price);
