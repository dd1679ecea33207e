namespace master;

// What is offered, for how long, and at what price.
public sealed partial class IAPManager
{
    const long Second = 1000;

    public override DB_Pack[] GetAllPackData() => dbPack.allPackData;

    public override DB_Pack? GetPromoData(PackType type)
    {
        var entry = dbPack.allPackData.SingleOrDefault(pack => pack.type == type);
        if (configController != null) entry?.SetConfig(configController.GetPackConfig(type));
        return entry;
    }

    public override void ActivePack(PackType type)
    {
        if (GetTimeActive(type) <= 0 && !IsMaxPurchase(type)) SetTimeActive(type, Now);
    }

    public override void SetTimeActive(PackType promoType, long v) => PackRecords.Change(promoType, record => record.time_active = v);
    public override void RemovePack(PackType type) => SetTimeActive(type, 0);
    public override long GetTimeActive(PackType type) => RecordOf(type)?.time_active ?? 0;
    public override bool IsActive(PackType type) => GetPromoData(type) is { } entry && IsActive(entry);

    public override bool IsActive(DB_Pack entry)
    {
        if (entry.type == PackType.SubPack) return true;
        if (entry.config == null || IsMaxPurchase(entry)) return false;
        var start = GetTimeActive(entry.type);
        return entry.timeActive <= 0 ? start > 0 : IsWithin(start, entry.timeActive);
    }

    public override bool IsMaxPurchase(PackType type) => GetPromoData(type) is not { } entry || IsMaxPurchase(entry);
    public override bool IsMaxPurchase(DB_Pack entry) =>
        entry.maxNumOfPurchases >= 1 && GetNumOfPurchase(entry.type) >= entry.maxNumOfPurchases;
    public override int GetNumOfPurchase(PackType type) => RecordOf(type)?.GetTotalPurchase() ?? 0;

    /// <summary>Counts a sale made outside the store, which counts its own sales.</summary>
    public override void AddPurchase(PackType type, int id, string sku) => SetNumOfPuschase(type, sku, 1, isAdd: true);

    public void SetNumOfPuschase(PackType type, string sku, int v, bool isAdd) =>
        PackRecords.Change(type, record => record.SetPurchase(sku, v, isAdd));

    public override long GetTimeStartSale(PackType type) => RecordOf(type)?.start_time_sale ?? 0;
    public override bool IsSale(PackType type) => GetPromoData(type) is { } entry && isSale(entry);

    bool isSale(DB_Pack entry) =>
        CanBeOnSale(entry) && (entry.config!.saleTime < 1 || IsWithin(GetTimeStartSale(entry.type), entry.config.saleTime));

    /// <summary>Starts a sale unless one is already running.</summary>
    void salePack(DB_Pack entry)
    {
        if (CanBeOnSale(entry) && !isSale(entry)) PackRecords.Change(entry.type, static record => record.start_time_sale = Now);
    }

    bool CanBeOnSale(DB_Pack entry) => entry.config is { levelStartSale: >= 1 } config && LevelGame >= config.levelStartSale;

    static bool IsWithin(long start, long seconds) => Now is var now && start <= now && now < start + seconds * Second;
    static DataPackage? RecordOf(PackType type) => PackRecords.All.GetValueOrDefault(type);

    /// <summary>Returns whether the first pack ranks before the second.</summary>
    public static bool ComparePriorityPackData(DB_Pack d1, DB_Pack d2) =>
        d1.timeActive <= 0 && d2.timeActive <= 0 ? d1.config?.priority > d2.config?.priority : d1.timeActive > d2.timeActive;
}
