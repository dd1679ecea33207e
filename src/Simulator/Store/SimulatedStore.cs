using Platform;

namespace Simulator;

/// <summary>
/// A store that sells everything and charges nothing. It keeps orders as a real one does: a paid order is listed at each start
/// until the game confirms it; then a consumable is forgotten, and anything else stays owned.
/// </summary>
sealed partial class SimulatedStore(SimulatedPhone phone) : IStoreService
{
    const string Name = "store";

    readonly StoreLedger ledger = new();

    /// <summary>Loaded on another thread, so that it doesn't delay a frame of the splash.</summary>
    Task<PriceList>? prices;
    Dictionary<string, ProductType> types = [];

    public event Action<string>? Disconnected { add { } remove { } }
    public event Action<IReadOnlyList<StoreProduct>>? ProductsFetched;
    public event Action<string>? ProductsFetchFailed;
    public event Action<OwnedOrders>? PurchasesFetched;
    public event Action<string>? PurchasesFetchFailed;
    public event Action<StoreOrder>? Pending;
    public event Action<StoreOrder>? Confirmed;
    public event Action<StoreOrder>? Failed;
    public event Action<StoreOrder>? Deferred;

    public IReadOnlyList<StoreProduct>? Products { get; private set; }
    public bool HasSheet => SheetFocus.HasSheet;

    StoreScript Script => phone.Script.Section<StoreScript>(Name);

    public Task InitOnlineServices(string environment) => Task.CompletedTask;

    public Task Connect()
    {
        var completion = new TaskCompletionSource();
        Reply(IfOnline(Script.Connect), Script.AnswerSeconds, nameof(Connect), completion.SetResult,
            () => completion.SetException(new IOException("store not reachable")));
        return completion.Task;
    }

    public void FetchProducts(IReadOnlyList<(string Id, ProductType Type)> products)
    {
        var country = phone.Script.Section<DeviceScript>("phone").Country;
        prices = Task.Run(() => new PriceList(country));
        types = products.ToDictionary(static product => product.Id, static product => product.Type);
        Reply(IfOnline(Script.Products), Script.AnswerSeconds, nameof(FetchProducts), () =>
        {
            Products = [.. types.Keys.Select(prices.Result.Of).OfType<StoreOffer>().Where(offer => !Script.Missing.Contains(offer.Name))
                .Select(static offer => offer.Product)];
            ProductsFetched?.Invoke(Products);
        }, () => ProductsFetchFailed?.Invoke("no answer"));
    }

    public void FetchPurchases() => Reply(IfOnline(Script.Purchases), Script.AnswerSeconds, nameof(FetchPurchases), () =>
    {
        PayDeferred();
        RenewSubscriptions();
        var owned = new OwnedOrders(OrdersIn(LedgerState.Confirmed), OrdersIn(LedgerState.Paid), OrdersIn(LedgerState.Deferred));
        EndSubscriptions();
        PurchasesFetched?.Invoke(owned);
    }, () => PurchasesFetchFailed?.Invoke("no answer"));

    public void RestoreTransactions(Action<bool, string> done) =>
        Reply(StoreReply.Ok, Script.AnswerSeconds, nameof(RestoreTransactions), () => done(true, ""), static () => { });

    static StoreReply IfOnline(StoreReply scripted) => Network.IsAvailable() ? scripted : StoreReply.Fail;

    /// <summary>Answers on the game's thread, at least a frame later.</summary>
    void Reply(StoreReply reply, double seconds, string method, Action done, Action failed)
    {
        phone.Log.Write("call", Name, method, [], reply.ToString());
        if (reply != StoreReply.Silent) Later(seconds, reply == StoreReply.Ok ? done : failed);
    }

    void Later(double seconds, Action action) => phone.Replies.OnGameThread(seconds, action);

    void Raise(Action<StoreOrder>? listeners, StoreOrder order, string eventName)
    {
        phone.Log.Write("event", Name, eventName, [order.TransactionId, order.Product?.Id, order.Failure]);
        listeners?.Invoke(order);
    }
}
