using System.Collections;

namespace duzero.sdk;

// The purchase in progress. Results are matched by product, so that those of older orders aren't mistaken for its own.
public sealed partial class InappHelper
{
    /// <summary>Seconds after which a purchase without an answer no longer blocks others.</summary>
    const int PurchaseTimeout = 1199;

    /// <summary>Seconds after which the waiting cover is hidden even if the store doesn't answer.</summary>
    const float CoverTimeout = 20;

    /// <summary>Callbacks of purchases that will be paid later, by product.</summary>
    readonly Dictionary<string, Action<PurchaseCallback>?> deferredCallbacks = [];

    Action<PurchaseCallback>? purchaseCallback;
    string productInProgress = "";

    public string buyWhere { get; private set; } = "";

    /// <summary>1 while a purchase is in progress.</summary>
    public int CurrStatePurchase { get; private set; }

    /// <summary>When the last purchase started, in seconds.</summary>
    public long tCurrPurchase { get; private set; }

    /// <summary>Returns whether a subscription or daily pack still has days left, which the player would lose by buying it again.</summary>
    public bool IsRunning(string id) => GetPurchaseDate(id) > 0 || _handleSub.hasSub(id);

    /// <summary>Starts a purchase. If this returns false, the callback never runs; otherwise, goods are credited before it runs.</summary>
    /// <param name="skuid">The product's catalogue id.</param>
    public bool BuyPackage(string? skuid, string where, Action<PurchaseCallback>? cb)
    {
        buyWhere = where;
        if (Entry(skuid) is not { } entry)
        {
            if (skuid != null) Log.Error("mysdk: IAP err " + skuid);
            return false;
        }

        var now = SdkUtil.SteadyMilis() / 1000;
        if (CurrStatePurchase != 0 && now - tCurrPurchase <= PurchaseTimeout)
        {
            Log.Error("mysdk: IAP err in pre processing");
            return false;
        }
        if (IsRunning(entry.id))
        {
            Log.Info("mysdk: IAP already active: " + entry.id);
            return false;
        }

        FIRhelper.logEvent("IAP_click_" + ShortName(entry.sku));
        if (FindProduct(entry.sku) is not { IsAvailable: true } product)
        {
            Log.Error("mysdk: IAP BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
            return false;
        }

        Log.Info("mysdk: IAP Purchasing product asychronously: " + product.Id);
        CurrStatePurchase = 1;
        tCurrPurchase = now;
        productInProgress = entry.sku;
        purchaseCallback = cb;
        ShowWaitCover();
        store.Purchase(product);
        return true;
    }

    void ShowWaitCover()
    {
        if (SDKManager.Instance is not { } manager) return;
        manager.showWaitCommon();
        Run(HideWaitCoverLater(tCurrPurchase));
    }

    IEnumerator HideWaitCoverLater(long purchase)
    {
        var waited = 0f;
        while (waited < CoverTimeout)
        {
            yield return Wait.Frame;
            // The time that the player spends on the store's sheet doesn't count.
            if (!store.HasSheet) waited += Time.UnscaledDelta;
        }
        if (CurrStatePurchase != 1 || tCurrPurchase != purchase) yield break;
        HideWaitCover();
        Toast.Show("store_silent");
    }

    static void HideWaitCover()
    {
        if (SDKManager.Instance is { } manager) manager.PopupShowFirstAds.ActiveSelf = false;
    }

    /// <summary>Ends the purchase in progress if it is for this product. Returns whether it was.</summary>
    bool EndPurchase(string storeId)
    {
        if (CurrStatePurchase == 0 || productInProgress != storeId) return false;
        CurrStatePurchase = 0;
        HideWaitCover();
        return true;
    }

    bool IsAwaited(string storeId) => deferredCallbacks.ContainsKey(storeId) || (CurrStatePurchase != 0 && productInProgress == storeId);

    /// <param name="wasInProgress">Whether the answer is for the purchase in progress, not for one that was to be paid later.</param>
    void InvokeCallback(string storeId, bool wasInProgress, int status, bool isTest)
    {
        var callback = purchaseCallback;
        if (!wasInProgress) deferredCallbacks.Remove(storeId, out callback);
        callback?.Invoke(new(status, storeId) { isSandbox = isTest });
    }

    /// <summary>Returns the end of a product's store id, in a form that event names allow.</summary>
    static string ShortName(string storeId)
    {
        const int maxLength = 25;
        var name = storeId.Replace('.', '_');
        return name.Length > maxLength ? name[^maxLength..] : name;
    }
}
