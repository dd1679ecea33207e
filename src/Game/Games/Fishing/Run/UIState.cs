namespace Fishing;

public enum UIState { Start, Fishing, Slashing, BuyBooster }
