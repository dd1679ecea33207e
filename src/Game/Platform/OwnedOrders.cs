namespace Platform;

/// <summary>The player's orders, as reported by the store. Consumables are no longer listed once confirmed.</summary>
public sealed record OwnedOrders(IReadOnlyList<StoreOrder> Confirmed, IReadOnlyList<StoreOrder> Pending,
    IReadOnlyList<StoreOrder> Deferred);
