namespace Simulator;

/// <summary>How a purchase goes on; Ask leaves it to the player.</summary>
public enum StoreAnswer { Ask, Buy, Cancel, Fail, PayLater, Silent }
