public sealed partial class EventManager
{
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
        if (GetDBEvent(id, false) is not { } dbEvent) return;
        DefaultDataEvent(dbEvent).lastTimeWatchAds = lastTimeWatchAds;
        SaveDataEventUser(id);
    }

    public override void AddProgress(string id, int v, bool isAdd)
    {
        if (GetDBEvent(id, false) is { } dbEvent) AddProgress(dbEvent, v, isAdd);
    }

    public override void AddProgress(short idCollection, int v, bool isAdd)
    {
        foreach (var dbEvent in listEvent)
            if (dbEvent.idCollection == idCollection)
                AddProgress(dbEvent, v, isAdd);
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
