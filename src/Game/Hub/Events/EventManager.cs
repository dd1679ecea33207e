/// <summary>Owns the running events and the player's progress in each.</summary>
public sealed partial class EventManager : AbsEventManager
{
    /// <summary>Maximum progress per day in an event with a daily limit.</summary>
    public const int LIMIT_ITEM_DAILY = 200;

    /// <summary>The local events that take turns.</summary>
    public WrapGroupDB_Event[] allDbEventLocal = [];

    List<DB_Event> listEvent = [];
    FactoryHasNotiEvent fac_HasNoti = null!;
    FactoryGetTimeEventLocal fac_GetTimeEventLocal = null!;
    bool hasRegisterEvent;

    public Dictionary<string, DataEventUser> dicDataEventUser { get; private set; } = [];

    protected override void OnCreate()
    {
        fac_HasNoti = new();
        fac_GetTimeEventLocal = new();
        LoadDataEvent();
        LoadDataEventUser();
        RegisterListener();
    }

    protected override void OnDestroy() => RemoveListener();

    public void RegisterListener()
    {
        if (hasRegisterEvent) return;
        hasRegisterEvent = true;
        GameEvent.OnStartGame += OnStart;
        GameEvent.OnNewDay += OnNewDay;
        GameEvent.OnSyncData += OnSynchData;
    }

    public void RemoveListener()
    {
        if (!hasRegisterEvent) return;
        hasRegisterEvent = false;
        GameEvent.OnStartGame -= OnStart;
        GameEvent.OnNewDay -= OnNewDay;
        GameEvent.OnSyncData -= OnSynchData;
    }

    /// <summary>Called when the merge game starts; unrelated to the component's own OnStart.</summary>
    public new void OnStart()
    {
        RequestEventOnline(null, null);
        RequestEventLocal();
    }

    public void OnNewDay()
    {
        foreach (var (id, record) in dicDataEventUser)
        {
            record.collectDaily = 0;
            if (record.guildBoss != null) record.guildBoss.countAttackBossDaily = null;
            SaveDataEventUser(id);
        }
    }

    public void OnSynchData(DataUser record) { }

    public override List<DB_Event> GetAllDBEvent() => listEvent;

    public override DB_Event? GetDBEvent(string id, bool isUpdateEvent) => FindEvent(isUpdateEvent, e => e.id == id);

    public override DB_Event? GetDBEvent(EEventName name, EEventPosition position, bool isUpdateEvent) =>
        FindEvent(isUpdateEvent, e => e.name == name && e.position == position);

    /// <summary>Returns an event's text in a language, or in the event's default language if there is no translation.</summary>
    public string GetLangValue(string id, string keyCode, string keyValue)
    {
        if (string.IsNullOrEmpty(id) || string.IsNullOrEmpty(keyCode) || string.IsNullOrEmpty(keyValue)) return "";
        if (GetDBEvent(id, false)?.dicLangs is not { } languages) return "";
        var language = languages.GetValueOrDefault(keyCode) ?? languages.GetValueOrDefault("default");
        return language?.dicLanguage.GetValueOrDefault(keyValue) ?? "";
    }

    public bool HasNoti(string id) => !string.IsNullOrEmpty(id) && HasNotiEvent(GetDBEvent(id, true));

    public bool HasNotiEvent(DB_Event? dbEvent) =>
        dbEvent != null && fac_HasNoti.GetObj(dbEvent.name) is { } rule && rule.HasNoti(dbEvent, RecordOf(dbEvent.id));

    DB_Event? FindEvent(bool isUpdateEvent, Predicate<DB_Event> match)
    {
        if (isUpdateEvent) UpdateEvent();
        return listEvent.Find(match);
    }

    DataEventUser? RecordOf(string id) => dicDataEventUser.GetValueOrDefault(id);
}
