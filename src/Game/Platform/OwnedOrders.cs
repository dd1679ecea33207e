namespace Platform;

/// <summary>What the store knows of this player's orders; consumables are gone once they were confirmed.</summary>
public sealed record OwnedOrders(IReadOnlyList<StoreOrder> Confirmed, IReadOnlyList<StoreOrder> Pending, IReadOnlyList<StoreOrder> Deferred);
