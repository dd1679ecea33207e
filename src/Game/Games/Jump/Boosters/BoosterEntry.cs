namespace PimbrelJump;

/// <summary>The price of a booster, in tickets.</summary>
public sealed record BoosterEntry(BoosterType type, int price);
