using Platform;

namespace duzero.sdk;

/// <summary>Product data for shops and packs, by catalogue id. It is empty for unknown products.</summary>
public sealed partial class InappHelper
{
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
