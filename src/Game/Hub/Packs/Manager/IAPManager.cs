using duzero.sdk;
using time;

namespace master;

/// <summary>
/// The packs of the hub or of the merge game. Both managers share the records, and each works only while its screen is active.
/// </summary>
public sealed partial class IAPManager : AbsIAPManager
{
    public Db_PackDataSO dbPack = new();

    /// <summary>Parent of the popups.</summary>
    public SceneObject holdPopupPack = null!;
    public IConfigIAPController? configController;

    FactoryShowPack fac_ShowPack = null!;
    FactoryGetIAPComposition fac_getIAPComposition = null!;
    bool hasRegisterEvent;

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

    /// <summary>Called when the merge game starts; unrelated to the component's own OnStart.</summary>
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

    /// <summary>Called when a day of a subscription or of a daily pack was paid out.</summary>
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
}
