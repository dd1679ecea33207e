namespace Platform;

/// <summary>How often a product can be bought: again and again, once, or for a period at a time.</summary>
public enum ProductType { Consumable, NonConsumable, Subscription }
