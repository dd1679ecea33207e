using System.Text.Json;
using Platform;

namespace Simulator;

/// <summary>
/// A store that sells everything and charges nothing. It keeps orders as a real one does: a paid order is listed at each start
/// until the game confirms it; then a consumable is forgotten, and anything else stays owned.
/// </summary>
sealed class SimulatedStore(SimulatedPhone phone) : IStoreService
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
    static DateTime Now => Time.UtcNow.UtcDateTime;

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
        Reply(IfOnline(Script.Products), Script.AnswerSeconds, nameof(FetchProducts), Finish,
            () => ProductsFetchFailed?.Invoke("no answer"));

        void Finish()
        {
            var offers = types.Keys.Select(prices.Result.Of).OfType<StoreOffer>().Where(offer => !Script.Missing.Contains(offer.Name));
            Products = [.. offers.Select(static offer => offer.Product)];
            ProductsFetched?.Invoke(Products);
        }
    }

    public void FetchPurchases()
    {
        Reply(IfOnline(Script.Purchases), Script.AnswerSeconds, nameof(FetchPurchases), Finish,
            () => PurchasesFetchFailed?.Invoke("no answer"));

        void Finish()
        {
            PayDeferred();
            RenewSubscriptions();
            var owned = new OwnedOrders(OrdersIn(LedgerState.Confirmed), OrdersIn(LedgerState.Paid), OrdersIn(LedgerState.Deferred));
            EndSubscriptions();
            PurchasesFetched?.Invoke(owned);
        }
    }

    public void Purchase(StoreProduct product)
    {
        var offer = prices!.Result.Of(product.Id)!;
        phone.Log.Write("call", Name, nameof(Purchase), [product.Id]);
        if (ledger.Orders.Exists(order => order.Sku == product.Id && order.State != LedgerState.Used && !HasEnded(order)))
        {
            Refuse(product, "DuplicateTransaction");
            return;
        }

        var rule = Script.RuleFor(offer.Name);
        Later(rule.Seconds, () =>
        {
            if (rule.Answer == StoreAnswer.Ask) StoreSheet.Open(offer, answer => CompletePurchase(offer, answer));
            else CompletePurchase(offer, rule.Answer);
        });
    }

    public void Confirm(StoreOrder pending)
    {
        var ledgerOrder = ledger.Orders.Find(order => order.Id == pending.TransactionId);
        var offer = pending.Product is { } product ? prices!.Result.Of(product.Id) : null;
        var rule = Script.RuleFor(offer?.Name ?? "");
        Reply(ledgerOrder == null ? StoreReply.Fail : rule.Confirm, rule.Seconds, nameof(Confirm), Finish,
            () => Raise(Confirmed, pending with { Failure = "NotConfirmed" }, nameof(Confirmed)));

        void Finish()
        {
            ledgerOrder!.State = ledgerOrder.Type == ProductType.Consumable ? LedgerState.Used : LedgerState.Confirmed;
            ledger.Save();
            Raise(Confirmed, ToStoreOrder(ledgerOrder), nameof(Confirmed));
        }
    }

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

    void CompletePurchase(StoreOffer offer, StoreAnswer answer)
    {
        switch (answer)
        {
            case StoreAnswer.Buy: Raise(Pending, ToStoreOrder(AddOrder(offer, LedgerState.Paid)), nameof(Pending)); break;
            case StoreAnswer.PayLater: Defer(offer); break;
            case StoreAnswer.Cancel: Refuse(offer.Product, "UserCancelled"); break;
            case StoreAnswer.Fail: Refuse(offer.Product, "PaymentDeclined"); break;
        }
    }

    void Defer(StoreOffer offer)
    {
        Raise(Deferred, ToStoreOrder(AddOrder(offer, LedgerState.Deferred)), nameof(Deferred));
        if (Script.PayLaterSeconds < 0) return;
        Later(Script.PayLaterSeconds, () =>
        {
            foreach (var order in PayDeferred()) Raise(Pending, ToStoreOrder(order), nameof(Pending));
        });
    }

    void Refuse(StoreProduct product, string reason) =>
        Later(0, () => Raise(Failed, new("", product, "", Now, Failure: reason), nameof(Failed)));

    LedgerOrder AddOrder(StoreOffer offer, LedgerState state)
    {
        var type = types[offer.Product.Id];
        EndSubscriptions();
        var order = new LedgerOrder
        {
            Id = "SIM-" + Guid.NewGuid().ToString("N"),
            Sku = offer.Product.Id,
            Type = type,
            State = state,
            Bought = Now,
        };
        if (type == ProductType.Subscription) order.Ends = Now.AddDays(offer.Days);
        ledger.Orders.Add(order);
        ledger.Save();
        return order;
    }

    /// <summary>Marks deferred orders as paid once the scripted time is up, and returns them.</summary>
    List<LedgerOrder> PayDeferred()
    {
        const double tolerance = 0.1;
        if (Script.PayLaterSeconds < 0) return [];
        var paid = ledger.Orders.FindAll(order => order.State == LedgerState.Deferred
            && (Now - order.Bought).TotalSeconds >= Script.PayLaterSeconds - tolerance);
        foreach (var order in paid)
        {
            order.State = LedgerState.Paid;
            if (order.Ends is { } end) order.Ends = end + (Now - order.Bought);
            order.Bought = Now;
        }
        if (paid.Count > 0) ledger.Save();
        return paid;
    }

    /// <summary>Starts the next period of each subscription whose current one is over.</summary>
    void RenewSubscriptions()
    {
        if (!Script.Renews) return;
        var renewed = ledger.Orders.FindAll(IsOver);
        foreach (var order in renewed)
        {
            while (IsOver(order))
            {
                var period = order.Ends - order.Bought;
                order.Bought = order.Ends!.Value;
                order.Ends += period;
            }
        }
        if (renewed.Count > 0) ledger.Save();
    }

    /// <summary>Marks ended subscriptions as used, so that they are no longer listed.</summary>
    void EndSubscriptions()
    {
        var ended = ledger.Orders.FindAll(HasEnded);
        foreach (var order in ended) order.State = LedgerState.Used;
        if (ended.Count > 0) ledger.Save();
    }

    List<StoreOrder> OrdersIn(LedgerState state) => [.. ledger.Orders.Where(order => order.State == state).Select(ToStoreOrder)];

    bool HasEnded(LedgerOrder order) => !Script.Renews && IsOver(order);
    static bool IsOver(LedgerOrder order) => order.State == LedgerState.Confirmed && order.Ends <= Now;

    StoreOrder ToStoreOrder(LedgerOrder order)
    {
        var subscription = order.Ends is { } end ? new StoreSubscription(order.Bought, end, HasEnded(order)) : null;
        return new(order.Id, prices!.Result.Of(order.Sku)?.Product, Receipt(order), order.Bought, subscription);
    }

    string Receipt(LedgerOrder order)
    {
        var json = JsonSerializer.Serialize(new { orderId = order.Id, purchaseType = Script.IsTest ? 1 : 0 });
        return JsonSerializer.Serialize(new { Payload = JsonSerializer.Serialize(new { json }) });
    }
}
