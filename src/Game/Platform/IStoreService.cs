namespace Platform;

/// <summary>The platform's store. Its events are raised on the game's thread, at least a frame after whatever caused them.</summary>
public interface IStoreService
{
    event Action<string>? Disconnected;
    event Action<IReadOnlyList<StoreProduct>>? ProductsFetched;
    event Action<string>? ProductsFetchFailed;
    event Action<OwnedOrders>? PurchasesFetched;
    event Action<string>? PurchasesFetchFailed;

    /// <summary>Raised when an order is paid. Until <see cref="Confirm"/>, every fetch of the purchases lists it again.</summary>
    event Action<StoreOrder>? Pending;

    /// <summary>Raised when a confirmation ends; <see cref="StoreOrder.Failure"/> is set if it failed.</summary>
    event Action<StoreOrder>? Confirmed;
    event Action<StoreOrder>? Failed;

    /// <summary>Raised when the player chooses to pay later, outside the game.</summary>
    event Action<StoreOrder>? Deferred;

    /// <summary>Result of the last successful fetch; null before the first.</summary>
    IReadOnlyList<StoreProduct>? Products { get; }

    /// <summary>Whether one of the platform's own sheets is open over the game.</summary>
    bool HasSheet { get; }

    Task InitOnlineServices(string environment);
    Task Connect();

    void FetchProducts(IReadOnlyList<(string Id, ProductType Type)> products);
    void FetchPurchases();
    void Purchase(StoreProduct product);

    void Confirm(StoreOrder pending);
    void RestoreTransactions(Action<bool, string> done);
}
