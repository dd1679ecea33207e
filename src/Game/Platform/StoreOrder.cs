namespace Platform;

/// <summary>One purchase of one product.</summary>
/// <param name="TransactionId">Identifies the order, and never changes.</param>
/// <param name="Data">The store's receipt; empty without one.</param>
/// <param name="PurchaseDate">By the store's clock, in UTC.</param>
/// <param name="Subscription">Null unless the product is a subscription.</param>
/// <param name="Failure">Why the order or its confirmation failed; null if it didn't.</param>
public sealed record StoreOrder(string TransactionId, StoreProduct? Product, string Data, DateTime PurchaseDate,
    StoreSubscription? Subscription = null, string? Failure = null);
