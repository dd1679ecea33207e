namespace Platform;

/// <summary>One purchase of one product.</summary>
/// <param name="TransactionId">The same for as long as the order lives, whatever else is told of it.</param>
/// <param name="Data">The store's receipt; empty without one.</param>
/// <param name="PurchaseDate">By the store's clock, in UTC.</param>
/// <param name="Subscription">Only a subscription has one.</param>
/// <param name="Failure">Why the order, or its confirmation, has failed.</param>
public sealed record StoreOrder(string TransactionId, StoreProduct? Product, string Data, DateTime PurchaseDate, StoreSubscription? Subscription = null, string? Failure = null);
