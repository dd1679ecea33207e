namespace Platform;

/// <summary>The present period of a subscription, by the store's clock in UTC.</summary>
public sealed record StoreSubscription(DateTime PurchaseDate, DateTime ExpireDate, bool IsExpired);
