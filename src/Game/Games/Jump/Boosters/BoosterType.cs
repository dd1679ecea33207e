namespace PimbrelJump;

/// <summary>The boosters that the player keeps in stock; each value is also the index of its stock.</summary>
public enum BoosterType { ROCKET, SHIEID }
