namespace Platform;

public enum ProductType { Consumable, NonConsumable, Subscription }
