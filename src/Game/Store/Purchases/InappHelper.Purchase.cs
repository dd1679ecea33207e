using System.Collections;

namespace duzero.sdk;

/// <summary>
/// A purchase on its way. Its buyer hears of it by product, so that an old order which turns up meanwhile is never taken for it.
/// </summary>
public sealed partial class InappHelper
{
    /// <summary>After so many seconds a purchase without an answer stands in the way of no other.</summary>
    const int LongestPurchase = 1199;

    /// <summary>The waiting cover leaves even when the store stays silent.</summary>
    const float LongestCover = 20;

    /// <summary>Those who pay later, by product.</summary>
    readonly Dictionary<string, Action<PurchaseCallback>?> laterBuyers = [];
    Action<PurchaseCallback>? buyer;
    string inProgress = "";

    public string buyWhere { get; private set; } = "";

    /// <summary>1 while a purchase is on its way, and since when in seconds.</summary>
    public int CurrStatePurchase { get; private set; }
    public long tCurrPurchase { get; private set; }

    /// <summary>Whether the player has days of it to come, which he would lose by buying it again.</summary>
    public bool IsRunning(string id) => GetPurchaseDate(id) > 0 || _handleSub.hasSub(id);

    /// <summary>Starts a purchase; false when there is none, and then nobody is called. What was bought is banked before the buyer hears of it.</summary>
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
        if (CurrStatePurchase != 0 && now - tCurrPurchase <= LongestPurchase)
        {
            Log.Error("mysdk: IAP err in pre processing");
            return false;
        }
        if (IsRunning(entry.id))
        {
            Log.Info("mysdk: IAP still running: " + entry.id);
            return false;
        }
        FIRhelper.logEvent("IAP_click_" + ShortName(entry.sku));
        if (FindProduct(entry.sku) is not { IsAvailable: true } product)
        {
            Log.Error("mysdk: IAP BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
            return false;
        }
        Log.Info("mysdk: IAP Purchasing product asychronously: " + product.Id);
        (CurrStatePurchase, tCurrPurchase, inProgress, buyer) = (1, now, entry.sku, cb);
        Cover();
        store.Purchase(product);
        return true;
    }

    void Cover()
    {
        if (SDKManager.Instance.OrNull() is not { } manager) return;
        manager.showWaitCommon();
        Run(UncoverLater(tCurrPurchase));
    }

    IEnumerator UncoverLater(long purchase)
    {
        var waited = 0f;
        while (waited < LongestCover)
        {
            yield return Wait.Frame;
            // Before a sheet it is the player who takes his time.
            if (!store.HasSheet) waited += Time.UnscaledDelta;
        }
        if (CurrStatePurchase != 1 || tCurrPurchase != purchase) yield break;
        Uncover();
        Toast.Say("store_silent");
    }

    static void Uncover()
    {
        if (SDKManager.Instance.OrNull() is { } manager) manager.PopupShowFirstAds.ActiveSelf = false;
    }

    /// <summary>Ends the purchase on its way if it is that of this product.</summary>
    bool End(string storeId)
    {
        if (CurrStatePurchase == 0 || inProgress != storeId) return false;
        CurrStatePurchase = 0;
        Uncover();
        return true;
    }

    bool IsAwaited(string storeId) => laterBuyers.ContainsKey(storeId) || (CurrStatePurchase != 0 && inProgress == storeId);

    /// <param name="wasOnItsWay">The answer ends the purchase on its way, and not one that was to be paid later.</param>
    void Answer(string storeId, bool wasOnItsWay, int status, bool isTest)
    {
        var waiting = buyer;
        if (!wasOnItsWay) laterBuyers.Remove(storeId, out waiting);
        waiting?.Invoke(new(status, storeId) { isSandbox = isTest });
    }

    /// <summary>The end of a product's store id, as event names can hold it.</summary>
    static string ShortName(string storeId)
    {
        const int longest = 25;
        var name = storeId.Replace('.', '_');
        return name.Length > longest ? name[^longest..] : name;
    }
}
