namespace Fishing;

/// <summary>What the <see cref="UIController"/> shows. The last value is not used.</summary>
public enum UIState { Start, Fishing, Slashing, BuyBooster }
