namespace Platform;

/// <summary>The platform's store. Its events come on the game's thread, a frame or more after what caused them.</summary>
public interface IStoreService
{
    event Action<string>? Disconnected;
    event Action<IReadOnlyList<StoreProduct>>? ProductsFetched;
    event Action<string>? ProductsFetchFailed;
    event Action<OwnedOrders>? PurchasesFetched;
    event Action<string>? PurchasesFetchFailed;

    /// <summary>An order is paid and waits for <see cref="Confirm"/>; it comes again at each start until then.</summary>
    event Action<StoreOrder>? Pending;

    /// <summary>The end of a confirmation; a failed one has a <see cref="StoreOrder.Failure"/>.</summary>
    event Action<StoreOrder>? Confirmed;
    event Action<StoreOrder>? Failed;

    /// <summary>The player pays later, outside the game.</summary>
    event Action<StoreOrder>? Deferred;

    Task InitOnlineServices(string environment);
    Task Connect();

    /// <summary>The answer to the last fetch; null before it.</summary>
    IReadOnlyList<StoreProduct>? Products { get; }

    void FetchProducts(IReadOnlyList<(string Id, ProductType Type)> wanted);
    void FetchPurchases();
    void Purchase(StoreProduct product);

    /// <summary>Whether a sheet of the platform lies over the game and waits for the player.</summary>
    bool HasSheet { get; }

    void Confirm(StoreOrder pending);
    void RestoreTransactions(Action<bool, string> done);
}
