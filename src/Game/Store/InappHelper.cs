using Platform;

namespace duzero.sdk;

/// <summary>The in-app store: products, prices and purchases. The catalogue is available even without a connection.</summary>
public sealed partial class InappHelper : SceneSingleton<InappHelper>
{
    const string KeyBought = "iap_isPurchase";

    /// <summary>
    /// Goods that were credited but not yet shown to the player: the product, and the day counted from 1, or 0 if there is none.
    /// </summary>
    public readonly Queue<(string Id, int Day)> deliveries = [];

    IStoreService store = null!;

    static InappHelper() => Statics.OnReset(static () =>
    {
        OnProductsFetchedCB = null;
        OnPurchasesFetchedCB = null;
        SubCallback = null;
        FakeSubDailyCallback = null;
    });

    /// <summary>Raised when the products have been fetched: 1, or 0 on failure.</summary>
    public static event Action<int>? OnProductsFetchedCB;

    /// <summary>Raised when the player's existing orders have been fetched and handled: 1, or 0 on failure.</summary>
    public static event Action<int>? OnPurchasesFetchedCB;

    /// <summary>Raised after the daily reward of a subscription, with the catalogue id and the day counted from 1.</summary>
    public static event Action<string, int>? SubCallback;

    /// <summary>Raised after the daily reward of a daily pack, with the catalogue id and the day counted from 1.</summary>
    public static event Action<string, int>? FakeSubDailyCallback;

    /// <summary>1 once anything was bought on this device, or a permanent purchase was restored on it.</summary>
    public static int isPurchase => Prefs.GetInt(KeyBought);

    public Dictionary<string, InappCountryOb> listAll { get; private set; } = [];

    /// <summary>The player's subscriptions.</summary>
    public HandleSub _handleSub { get; private set; } = null!;

    /// <summary>The catalogue of the player's country.</summary>
    public InappCountryOb listCurr { get; private set; } = new("");

    /// <summary>Whether the store has answered, with or without products.</summary>
    public bool isGetProductsInfo { get; private set; }

    /// <summary>ISO 4217 code of the store's prices.</summary>
    public string CurrencyCode { get; private set; } = "";

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        _handleSub = Owner.Add<HandleSub>();
        store = Store.Service;
        store.Disconnected += OnStoreDisconnected;
        store.ProductsFetched += OnProductsFetched;
        store.ProductsFetchFailed += OnProductsFetchFailed;
        store.PurchasesFetched += OnPurchasesFetched;
        store.PurchasesFetchFailed += OnPurchasesFetchFailed;
        store.Pending += OnPurchasePending;
        store.Confirmed += OnPurchaseConfirmed;
        store.Failed += OnPurchaseFailed;
        store.Deferred += OnPurchaseDeferred;
    }

    protected override void OnStart()
    {
        if (Instance != this) return;
        ReadCatalogue();
        _handleSub.checkStartSub();
        _ = InitializeIapService();
        _ = ConnectToStore();
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        store.Disconnected -= OnStoreDisconnected;
        store.ProductsFetched -= OnProductsFetched;
        store.ProductsFetchFailed -= OnProductsFetchFailed;
        store.PurchasesFetched -= OnPurchasesFetched;
        store.PurchasesFetchFailed -= OnPurchasesFetchFailed;
        store.Pending -= OnPurchasePending;
        store.Confirmed -= OnPurchaseConfirmed;
        store.Failed -= OnPurchaseFailed;
        store.Deferred -= OnPurchaseDeferred;
        base.OnDestroy();
    }

    void ReadCatalogue()
    {
        try
        {
            listAll = StoreCatalogue.Load();
            listCurr = StoreCatalogue.Of(listAll, CountryCodeUtil.convertToCountryCode(Prefs.GetString(PrefKeys.CountryCode)));
        }
        catch (Exception e)
        {
            Log.Error("mysdk: IAP catalogue not loaded", e);
        }
    }

    async Task InitializeIapService()
    {
        try
        {
            await store.InitOnlineServices("production");
        }
        catch (Exception e)
        {
            Log.Warn("mysdk: IAP InitializeIapService ex=" + e.Message);
        }
    }

    async Task ConnectToStore()
    {
        Log.Info("mysdk: IAP Store Connecting to store.");
        try
        {
            await store.Connect();
        }
        catch (Exception e)
        {
            Log.Info("mysdk: IAP Store not connected: " + e.Message);
            if (!IsDestroyed) StartDailyCheck();
            return;
        }
        if (IsDestroyed) return;
        Log.Info("mysdk: IAP Store Connected.");
        fetchInitialProducts();
    }

    void fetchInitialProducts()
    {
        foreach (var (sku, product) in listCurr.listWithSku)
            Log.Info($"mysdk: IAP fetchInitialProducts sku={sku} -type={product.typeInapp}");
        store.FetchProducts([.. listCurr.listWithSku.Select(static entry => (entry.Key, entry.Value.typeInapp))]);
    }

    void OnProductsFetched(IReadOnlyList<StoreProduct> products)
    {
        Log.Info("mysdk: IAP OnProductsFetched:");
        isGetProductsInfo = true;
        if (products.Count == 0) Log.Info("mysdk: IAP No Products Fetched.");
        foreach (var product in products)
        {
            Log.Info($"mysdk: IAP Fetched sku={product.Id} price={product.Price}");
            CurrencyCode = product.Currency;
            LogEventHub.CurrencyCode = product.Currency;
            if (listCurr.listWithSku.GetValueOrDefault(product.Id) is { memPrice: 1 }) Prefs.SetString(product.Id, product.Price);
        }
        OnProductsFetchedCB?.Invoke(1);
        store.FetchPurchases();
    }

    void OnProductsFetchFailed(string reason)
    {
        Log.Info("mysdk: IAP OnProductsFetchFailed:" + reason);
        isGetProductsInfo = true;
        OnProductsFetchedCB?.Invoke(0);
        StartDailyCheck();
    }

    void OnStoreDisconnected(string message) => Log.Info("mysdk: IAP OnStoreDisconnected details: " + message);

    /// <summary>
    /// Queues goods that arrive without a purchase in progress, from an earlier order or as a daily reward, to be shown to the player.
    /// </summary>
    public void QueueDelivery(string id, int day)
    {
        // A product that only removes ads has nothing to show.
        if (Entry(id) is { rcv.Goods.Length: > 0 } entry && !IsAwaited(entry.sku)) deliveries.Enqueue((id, day));
    }

    public StoreProduct? FindProduct(string storeId) => store.Products?.FirstOrDefault(product => product.Id == storeId);
    public IReadOnlyList<StoreProduct>? GetFetchedProducts() => store.Products;

    /// <summary>Returns the price as the store formats it, or the catalogue's until the store has answered.</summary>
    public string getPrice(string id) => GetStoreProduct(id)?.Price ?? Entry(id)?.price ?? "";
    public string getCurrency(string id) => GetStoreProduct(id)?.Currency ?? Entry(id)?.currency ?? "";
    public decimal getDecimalPrice(string id) => GetStoreProduct(id)?.Amount ?? 0;
    public decimal getPriceDecimal(string id) => getDecimalPrice(id);
    public int getPointVip(string id) => Entry(id)?.vip ?? 0;

    /// <summary>Returns whether the product removes rewarded ads, too.</summary>
    public bool getRemoveAllAds(string id) => ((AdsHelper.Removal)(Entry(id)?.rcv.removeads ?? 0) & AdsHelper.RewardedRemovals) != 0;
    public bool getRemoveAdsFull(string id) => Entry(id)?.rcv.removeads > 0;

    public int getDayReward(string id) => Entry(id)?.periodSub ?? 0;
    public InappRcvObject? getReceiver(string id) => Entry(id)?.rcv;
    public int getMoneyRcv(string id, string key) => Entry(id)?.rcv.getMoney(key) ?? 0;
    public int getItemRcv(string id, string key) => Entry(id)?.rcv.getItem(key) ?? 0;
    public InappRcvItemsObject? getEquipmentRcv(string id, string key) => Entry(id)?.rcv.getEquipment(key);
    public string getSkuIdBySku(string storeId) => listCurr.listWithSku.GetValueOrDefault(storeId)?.id ?? storeId;

    public void onclickPolicy() => Open(AppConfig.urlPolicy);
    public void onclickTermsofuse() => Open(AppConfig.urlTerms);

    static void Open(string page)
    {
        if (Uri.TryCreate(page, UriKind.Absolute, out var address)) Links.Open(address);
    }

    PkgObject? Entry(string? id) => id == null ? null : listCurr.listWithId.GetValueOrDefault(id);
    StoreProduct? GetStoreProduct(string id) => Entry(id) is { } entry ? FindProduct(entry.sku) : null;
}
