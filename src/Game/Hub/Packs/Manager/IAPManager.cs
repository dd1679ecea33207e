using System.Globalization;
using duzero.sdk;
using time;

namespace master;

/// <summary>
/// The packs of the hub or of the merge game. Both managers share the records, and each works only while its screen is active.
/// </summary>
public sealed class IAPManager : AbsIAPManager
{
    const long Second = 1000;

    public Db_PackDataSO dbPack = new();

    /// <summary>Parent of the popups.</summary>
    public required SceneObject holdPopupPack;
    public IConfigIAPController? configController;

    FactoryShowPack fac_ShowPack = null!;
    FactoryGetIAPComposition fac_getIAPComposition = null!;
    bool hasRegisterEvent;
    BasePack? _curPromoShow;

    /// <summary>The packs whose popups open next, one after another; contains each kind at most once.</summary>
    readonly List<PackType> listPromoWaitShow = [];

    /// <summary>How often each pack was shown at each position and level in this session.</summary>
    readonly List<DataCountShowPack> countShowPack = [];

    public int LevelGame => GameRes.GetLevel(Level_type.Adventure);

    static long Now => MGTime.Clock();

    public override T? GetComponentIAP<T>() where T : class => fac_getIAPComposition.GetObj(typeof(T).Name) as T;

    protected override void OnCreate()
    {
        fac_getIAPComposition = new(this);
        fac_ShowPack = new();
    }

    protected override void OnEnable()
    {
        if (hasRegisterEvent) return;
        hasRegisterEvent = true;
        InappHelper.SubCallback += OnReceiveSub;
        InappHelper.FakeSubDailyCallback += OnReceiveSub;
        GameEvent.OnStartGame += OnStart;
        GameEvent.OnNewDay += OnNewDay;
        GameEvent.OnSyncData += OnSynchData;
    }

    protected override void OnDisable()
    {
        if (!hasRegisterEvent) return;
        hasRegisterEvent = false;
        InappHelper.SubCallback -= OnReceiveSub;
        InappHelper.FakeSubDailyCallback -= OnReceiveSub;
        GameEvent.OnStartGame -= OnStart;
        GameEvent.OnNewDay -= OnNewDay;
        GameEvent.OnSyncData -= OnSynchData;
    }

    /// <summary>Activates the packs that are due when the merge game starts. Unrelated to the component's own OnStart.</summary>
    public new void OnStart()
    {
        ActivePack();
        ForEachOffer((entry, config, rules) =>
        {
            salePack(entry);
            rules.ShowPackOnLogin(this, entry, config, LevelGame, ELevelDiff.Easy, "open_game", Now, isWait: true);
        });
    }

    public void OnNewDay() => ForEachOffer((entry, config, rules) =>
    {
        rules.ActivePack(this, config, LevelGame, Now);
        salePack(entry);
        if (config.activeNewDay != 0 && IsActive(config.type)) AddPromoWait(config.type);
    });

    public override void ActivePack() => ForEachOffer((entry, config, rules) =>
    {
        rules.ActivePack(this, config, LevelGame, Now);
        salePack(entry);
    });

    /// <summary>Does nothing, because the packs' records aren't synchronised between devices.</summary>
    public void OnSynchData(DataUser newData) { }

    /// <summary>Reports a paid-out day of the subscription. Also called for those of daily packs, which it ignores.</summary>
    public void OnReceiveSub(string skuId, int daily)
    {
        if (GetPromoData(PackType.SubPack) is { } entry && Array.Exists(entry.groupData, row => row.sku == skuId))
            GameEvent.OnReceiveSubcription?.Invoke(skuId);
    }

    /// <summary>Updates the rules of every pack, and visits those on offer.</summary>
    void ForEachOffer(Action<DB_Pack, DB_PackConfig, IShowPack> visit)
    {
        if (configController == null) return;
        foreach (var entry in dbPack.allPackData)
        {
            entry.SetConfig(configController.GetPackConfig(entry.type));
            if (entry.config is { } config && fac_ShowPack.GetObj(config.typeShow) is { } rules) visit(entry, config, rules);
        }
    }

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

    static bool IsWithin(long start, long seconds)
    {
        var now = Now;
        return start <= now && now < start + seconds * Second;
    }

    static DataPackage? RecordOf(PackType type) => PackRecords.All.GetValueOrDefault(type);

    /// <summary>Returns whether the first pack ranks before the second.</summary>
    public static bool ComparePriorityPackData(DB_Pack d1, DB_Pack d2) =>
        d1.timeActive <= 0 && d2.timeActive <= 0 ? d1.config?.priority > d2.config?.priority : d1.timeActive > d2.timeActive;

    /// <summary>
    /// Queues the packs that are due at the end of a level, and shows the first. If a limit is set, only the last packs stay queued.
    /// </summary>
    public override void ShowPack(int level, ELevelDiff levelDiff, string where, int position, int limitShow, out bool stateShow)
    {
        ForEachOffer((entry, config, rules) =>
        {
            salePack(entry);
            rules.ShowPackOnEndGame(this, entry, config, level, levelDiff, position, where, Now, isWait: true);
        });
        stateShow = listPromoWaitShow.Count > 0;
        if (limitShow >= 1 && listPromoWaitShow.Count > limitShow) listPromoWaitShow.RemoveRange(0, listPromoWaitShow.Count - limitShow);
        ShowPromo(where, condition: true);
    }

    public void ShowPackControl(int level, ELevelDiff levelDiff, string where, int position, Action? onCloseAll)
    {
        OnCloseAllPopup = onCloseAll;
        ForEachOffer((entry, config, rules) =>
            rules.ShowPackOnEndGame(this, entry, config, level, levelDiff, position, where, Now, isWait: true));
        ShowPromo(where, condition: true);
    }

    /// <summary>
    /// Shows the next popup in the queue if the condition is met and none is open. If the queue is empty, calls
    /// <see cref="AbsIAPManager.OnCloseAllPopup"/>.
    /// </summary>
    public override void ShowPromo(string where, bool condition)
    {
        while (listPromoWaitShow.Count > 0)
        {
            if (_curPromoShow is { IsDestroyed: false, Owner.IsActive: true } || !condition) return;
            var next = listPromoWaitShow[0];
            listPromoWaitShow.RemoveAt(0);
            if (GetPromoData(next) is not { } entry || !Templates.Has(entry.prefabDir)) continue;
            ShowPopupPromo(next, where, isWait: false);
            return;
        }
        var callback = OnCloseAllPopup;
        OnCloseAllPopup = null;
        callback?.Invoke();
    }

    public override void ShowPopupPromo(PackType promoType, string where, bool isWait)
    {
        if (GetPromoData(promoType) is not { } entry) return;
        if (isWait) AddPromoWait(promoType);
        else if (entry.config is { } config && fac_ShowPack.GetObj(config.typeShow) is { } rules) rules.ShowPopupPromo(this, entry, where);
        else ShowPopup(entry, where);
    }

    public override void ShowPopup(DB_Pack promoData, string where) => ShowPopup<BasePack>(promoData, where);

    public override T? ShowPopup<T>(DB_Pack promoData, string where) where T : class
    {
        if (Templates.Create(promoData.prefabDir, holdPopupPack)?.GetOrNull<T>() is not { } popup)
        {
            // Continue with the queue, or OnCloseAllPopup would never be called.
            ShowPromo(where, condition: true);
            return null;
        }
        popup.Initialize(this, promoData.type, where);
        if (popup.isDispose) return popup;
        _curPromoShow = popup;
        popup.Show();
        return popup;
    }

    public override void RemovePromoShow() => _curPromoShow = null;

    public override void AddPromoWait(PackType type)
    {
        if (!listPromoWaitShow.Contains(type)) listPromoWaitShow.Add(type);
    }

    public override int GetShowAmountPackInSection(PackType pack, int pos, int level) =>
        countShowPack.Find(count => count.type == pack)?.dicLevelShow.GetValueOrDefault(getKeyLevelShow(pos, level)) ?? 0;

    public override void AddShowAmountPackInSection(PackType pack, int pos, int level, int value)
    {
        var count = countShowPack.Find(c => c.type == pack);
        if (count == null)
        {
            count = new() { type = pack };
            countShowPack.Add(count);
        }
        count.dicLevelShow[getKeyLevelShow(pos, level)] = GetShowAmountPackInSection(pack, pos, level) + value;
    }

    static string getKeyLevelShow(int pos, int level) => string.Create(CultureInfo.InvariantCulture, $"{pos}_{level}");

    sealed class DataCountShowPack
    {
        public PackType type;
        public readonly Dictionary<string, int> dicLevelShow = [];
    }
}
