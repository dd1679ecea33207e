namespace Fishing;

/// <summary>The boosters that the player keeps in stock; the value is also the place of its stock.</summary>
public enum BoosterType { FishingPower, FishingTime }
