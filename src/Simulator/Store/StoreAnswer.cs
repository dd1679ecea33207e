namespace Simulator;

/// <summary>How a purchase ends; Ask leaves it to the player.</summary>
public enum StoreAnswer { Ask, Buy, Cancel, Fail, PayLater, Silent }
