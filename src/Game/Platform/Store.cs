namespace Platform;

/// <summary>Provides access to the platform's store.</summary>
public static class Store
{
    static Store() => Statics.OnReset(() => Service = new NoService());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IStoreService Service { get; set; } = new NoService();

    sealed class NoService : IStoreService
    {
        public event Action<string>? Disconnected { add { } remove { } }
        public event Action<IReadOnlyList<StoreProduct>>? ProductsFetched { add { } remove { } }
        public event Action<string>? ProductsFetchFailed { add { } remove { } }
        public event Action<OwnedOrders>? PurchasesFetched { add { } remove { } }
        public event Action<string>? PurchasesFetchFailed { add { } remove { } }
        public event Action<StoreOrder>? Pending { add { } remove { } }
        public event Action<StoreOrder>? Confirmed { add { } remove { } }
        public event Action<StoreOrder>? Failed { add { } remove { } }
        public event Action<StoreOrder>? Deferred { add { } remove { } }
        public IReadOnlyList<StoreProduct>? Products => null;
        public bool HasSheet => false;
        public Task InitOnlineServices(string environment) => Task.CompletedTask;
        public Task Connect() => Task.FromException(new InvalidOperationException("no store connected"));
        public void FetchProducts(IReadOnlyList<(string Id, ProductType Type)> products) { }
        public void FetchPurchases() { }
        public void Purchase(StoreProduct product) { }
        public void Confirm(StoreOrder pending) { }
        public void RestoreTransactions(Action<bool, string> done) => done(false, "no store connected");
    }
}
