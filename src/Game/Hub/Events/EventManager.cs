using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using master;
using time;

/// <summary>Owns the running events and the player's progress in each.</summary>
public sealed class EventManager : AbsEventManager
{
    /// <summary>Maximum progress per day in an event with a daily limit.</summary>
    public const int LIMIT_ITEM_DAILY = 200;

    const string FILE_DATA_EVENT = "dadastuasaer.vade";
    const string FILE_DATA_EVENT_USER = "daetaevsfentuasaer_";
    const int MaxIdLength = 100;
    const string LocalPrefix = "Local_";
    const int SecondsForReply = 10;

    /// <summary>The local events that take turns.</summary>
    public WrapGroupDB_Event[] allDbEventLocal = [];

    List<DB_Event> listEvent = [];
    readonly FactoryHasNotiEvent fac_HasNoti = new();
    readonly FactoryGetTimeEventLocal fac_GetTimeEventLocal = new();
    bool hasRegisterEvent;

    public Dictionary<string, DataEventUser> dicDataEventUser { get; private set; } = [];

    /// <summary>0 starts no local events, 1 starts them in turn, any other value ends the running ones.</summary>
    public static int cfStateRequestLocalEvent
    {
        get => Prefs.GetInt("cf_state_request_local_event", 1);
        set => Prefs.SetInt("cf_state_request_local_event", value);
    }

    /// <summary>Minimum number of seconds between two requests to the backend.</summary>
    public static int cfTimeRequestEvent
    {
        get => Prefs.GetInt("cf_time_request_event", 7200);
        set => Prefs.SetInt("cf_time_request_event", value);
    }

    static long LastTimeRequestEvent
    {
        get => Prefs.GetLong("last_time_request_event_online");
        set => Prefs.SetLong("last_time_request_event_online", value);
    }

    protected override void OnCreate()
    {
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

    /// <summary>Requests events when the merge game starts. Unrelated to the component's own OnStart.</summary>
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
            record.guildBoss?.countAttackBossDaily = null;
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
        if (GetDBEvent(id, isUpdateEvent: false)?.dicLangs is not { } languages) return "";
        var language = languages.GetValueOrDefault(keyCode) ?? languages.GetValueOrDefault("default");
        return language?.dicLanguage.GetValueOrDefault(keyValue) ?? "";
    }

    public bool HasNoti(string id) => !string.IsNullOrEmpty(id) && HasNotiEvent(GetDBEvent(id, isUpdateEvent: true));

    public bool HasNotiEvent(DB_Event? dbEvent) =>
        dbEvent != null && fac_HasNoti.GetObj(dbEvent.name)?.HasNoti(dbEvent, RecordOf(dbEvent.id)) == true;

    DB_Event? FindEvent(bool isUpdateEvent, Predicate<DB_Event> match)
    {
        if (isUpdateEvent) UpdateEvent();
        return listEvent.Find(match);
    }

    DataEventUser? RecordOf(string id) => dicDataEventUser.GetValueOrDefault(id);

    public void LoadDataEvent()
    {
        listEvent = SaveLoadUtil.LoadData<List<DB_Event>>(FILE_DATA_EVENT, isCacheStream: true, TypeSave.Encryption) ?? [];
        foreach (var dbEvent in listEvent) dbEvent.Init();
    }

    public void LoadDataEventUser()
    {
        dicDataEventUser = [];
        foreach (var dbEvent in listEvent)
        {
            var path = getPathDataEventUser(dbEvent.id);
            var record = SaveLoadUtil.LoadData<DataEventUser>(path, isCacheStream: true, TypeSave.Encryption);
            if (record == null) continue;
            record.Init();
            dicDataEventUser.TryAdd(dbEvent.id, record);
        }
    }

    public void SaveDataEvent() => SaveLoadUtil.SaveData(listEvent, FILE_DATA_EVENT, isCacheStream: true, TypeSave.Encryption);

    public void SaveDataEventUser(string id)
    {
        if (RecordOf(id) is { } record) SaveLoadUtil.SaveData(record, getPathDataEventUser(id), isCacheStream: true, TypeSave.Encryption);
    }

    public string getPathDataEventUser(string idEvent) => FILE_DATA_EVENT_USER + ToFileName(idEvent) + ".ab";

    /// <summary>Returns an id, or its hash if the id isn't a safe file name, as ids may come from the backend.</summary>
    static string ToFileName(string id) =>
        id.Length <= MaxIdLength && id.All(static c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' or '.')
            ? id
            : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)));

    /// <summary>Updates the status of every event and closes those that are over.</summary>
    public override void UpdateEvent()
    {
        var hasClosed = false;
        var i = 0;
        while (i < listEvent.Count)
        {
            listEvent[i].Update();
            if (listEvent[i].status != EEventStatus.Close)
            {
                i++;
                continue;
            }
            closeEventIdx(i);
            hasClosed = true;
        }
        if (hasClosed) SaveDataEvent();
    }

    public override void CloseEvent(string idEvent)
    {
        var index = listEvent.FindIndex(e => e.id == idEvent);
        if (index >= 0) closeEventIdx(index);
    }

    public override void CloseEvent(EEventName name, EEventPosition position)
    {
        var i = 0;
        while (i < listEvent.Count)
        {
            if (listEvent[i].name == name && listEvent[i].position == position) closeEventIdx(i);
            else i++;
        }
    }

    /// <summary>
    /// Requests events from the backend. The callback receives 0 for none, 1 for new events, 2 if it is too early to ask again.
    /// </summary>
    public override void RequestEventOnline(Action<int>? cb, DataUser? infor)
    {
        if (LastTimeRequestEvent + unchecked(cfTimeRequestEvent * 1000) >= MGTime.Clock())
        {
            UpdateEvent();
            cb?.Invoke(2);
            return;
        }
        API_RequestEvent.Instance.RequestData(OnReply, infor, SecondsForReply);

        void OnReply(List<DB_Event>? events)
        {
            LastTimeRequestEvent = MGTime.Clock();
            if (events == null)
            {
                cb?.Invoke(0);
                UpdateEvent();
                return;
            }
            AddEventData(events);
            UpdateEvent();
            SaveDataEvent();
            cb?.Invoke(1);
        }
    }

    public override void RequestEventLocal()
    {
        switch (cfStateRequestLocalEvent)
        {
            case 0:
                return;
            case 1:
                var newEvents = new List<DB_Event>();
                requestEventLocal(newEvents);
                if (newEvents.Count == 0) return;
                AddEventData(newEvents);
                UpdateEvent();
                SaveDataEvent();
                return;
            default:
                foreach (var dbEvent in listEvent)
                {
                    if (IsLocal(dbEvent))
                        dbEvent.EndEvent();
                }
                UpdateEvent();
                return;
        }
    }

    /// <summary>Adds events; one with an existing id replaces the previous one and keeps the player's progress.</summary>
    public void AddEventData(List<DB_Event>? newEvent)
    {
        foreach (var dbEvent in newEvent ?? [])
        {
            dbEvent.Init();
            var index = listEvent.FindIndex(e => e.id == dbEvent.id);
            if (index >= 0) listEvent[index] = dbEvent;
            else listEvent.Add(dbEvent);
        }
    }

    public static string getLocalId(long time, string id) => string.Create(CultureInfo.InvariantCulture, $"{LocalPrefix}{time}_{id}");

    /// <summary>Creates the events whose turn it is, for every free slot.</summary>
    void requestEventLocal(List<DB_Event> listNewEventLocal)
    {
        var now = MGTime.Clock();
        foreach (var slot in allDbEventLocal)
        {
            if (slot.data.Length == 0 || listEvent.Exists(e => IsLocal(e) && e.position == slot.type)) continue;
            if (fac_GetTimeEventLocal.GetObj(slot.type) is not { } schedule) continue;
            schedule.GetEventTime(now, out var startTime, out var endTime, out var startPreview, out var endPreview);
            var cycle = now / MGTime.Day / schedule.GetCycles();
            foreach (var template in slot.data[cycle % slot.data.Length].groupData)
            {
                var id = getLocalId(startTime, template.id);
                if (listNewEventLocal.Exists(e => e.id == id)) continue;
                var dbEvent = template.CloneDeep()!;
                dbEvent.id = id;
                setTimeEventLocal(dbEvent, startTime, endTime, startPreview, endPreview);
                listNewEventLocal.Add(dbEvent);
            }
        }
    }

    static void setTimeEventLocal(DB_Event dbEvent, long startTime, long endTime, long startPreview, long endPreview)
    {
        dbEvent.startTime = startTime;
        dbEvent.startActiveTime = startPreview;
        dbEvent.endActiveTime = endTime - endPreview;
        dbEvent.endPreviewTime = endTime;
    }

    void closeEventIdx(int idx)
    {
        var dbEvent = listEvent[idx];
        listEvent.RemoveAt(idx);
        dicDataEventUser.Remove(dbEvent.id);
        // Loading progress leaves an empty file even if there was none.
        SaveLoadUtil.DeleteFile(getPathDataEventUser(dbEvent.id));
        GameEvent.OnCloseEvent?.Invoke(dbEvent.id, dbEvent.idCollection, dbEvent.name, dbEvent.position);
    }

    static bool IsLocal(DB_Event dbEvent) => dbEvent.id.StartsWith(LocalPrefix, StringComparison.Ordinal);

    public override bool IsClaim(DB_EventGift gift) => RecordOf(gift.idEvent)?.IsClaim(gift.type, gift.idGift) ?? false;
    public override bool IsDone(DB_EventGift gift) => RecordOf(gift.idEvent)?.progress >= gift.require;
    public override bool IsUnlockVip(DB_EventGift gift) => IsUnlockVip(gift.idEvent);
    public override bool IsUnlockVip(string idEvent) => RecordOf(idEvent)?.unlockVip ?? false;
    public override int GetAmountUsed(DB_EventGift gift) => RecordOf(gift.idEvent)?.GetAmountUsed(gift.type, gift.idGift) ?? 0;
    public override int GetProgress(string id) => RecordOf(id)?.progress ?? 0;
    public int GetCollectInDay(string idEvent) => RecordOf(idEvent)?.collectDaily ?? 0;
    public long GetLastTimeWatchAds(string id) => RecordOf(id)?.lastTimeWatchAds ?? 0;
    public static bool IsLimitCollectDaily(DB_Event dbEvent) => dbEvent.limitDaily > 0;

    public override void SetUnlockVip(string idEvent, bool isUnlock)
    {
        DefaultDataEvent(idEvent, 0).unlockVip = isUnlock;
        SaveDataEventUser(idEvent);
    }

    public override void SetGiftState(DB_EventGift gift, bool stateGift, bool isSetAmountUsed, int AmountUsed, bool isAdd)
    {
        var record = DefaultDataEvent(gift.idEvent, 0);
        record.SetGiftState(gift.type, gift.idGift, stateGift);
        if (isSetAmountUsed) record.SetAmountUsed(gift.type, gift.idGift, AmountUsed, isAdd);
        SaveDataEventUser(gift.idEvent);
    }

    public void SetTimeWatchAds(string id, long lastTimeWatchAds)
    {
        if (GetDBEvent(id, isUpdateEvent: false) is not { } dbEvent) return;
        DefaultDataEvent(dbEvent).lastTimeWatchAds = lastTimeWatchAds;
        SaveDataEventUser(id);
    }

    public override void AddProgress(string id, int v, bool isAdd)
    {
        if (GetDBEvent(id, isUpdateEvent: false) is { } dbEvent) AddProgress(dbEvent, v, isAdd);
    }

    public override void AddProgress(short idCollection, int v, bool isAdd)
    {
        foreach (var dbEvent in listEvent)
        {
            if (dbEvent.idCollection == idCollection)
                AddProgress(dbEvent, v, isAdd);
        }
    }

    /// <summary>Returns the player's record of an event, creating it if there is none.</summary>
    public DataEventUser DefaultDataEvent(DB_Event dbEvent) => DefaultDataEvent(dbEvent.id, dbEvent.idCollection);

    public DataEventUser DefaultDataEvent(string id, short idCollection)
    {
        if (RecordOf(id) is { } existing) return existing;
        var record = new DataEventUser { id = id, idCollection = idCollection };
        record.Init();
        dicDataEventUser.Add(id, record);
        return record;
    }

    void AddProgress(DB_Event dbEvent, int v, bool isAdd)
    {
        var record = DefaultDataEvent(dbEvent);
        if (!isAdd)
        {
            record.collectDaily += (short)v;
            record.progress = v;
        }
        else
        {
            if (v >= 1 && IsLimitCollectDaily(dbEvent))
            {
                v = Math.Min(v, LIMIT_ITEM_DAILY - record.collectDaily);
                if (v < 1) return;
                record.collectDaily += (short)v;
            }
            record.progress += v;
        }
        SaveDataEventUser(dbEvent.id);
    }
}
