namespace Platform;

/// <summary>The current period of a subscription, in UTC by the store's clock.</summary>
public sealed record StoreSubscription(DateTime PurchaseDate, DateTime ExpireDate, bool IsExpired);
