using System.Globalization;
using master;
using time;

public sealed partial class EventManager
{
    const string LocalPrefix = "Local_";
    const int SecondsForReply = 10;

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

    /// <summary>Updates the status of every event and closes those that are over.</summary>
    public override void UpdateEvent()
    {
        var hasClosed = false;
        for (var i = 0; i < listEvent.Count;)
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
        for (var i = 0; i < listEvent.Count;)
            if (listEvent[i].name == name && listEvent[i].position == position) closeEventIdx(i);
            else i++;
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
                    if (IsLocal(dbEvent))
                        dbEvent.EndEvent();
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
            foreach (var template in slot.data[now / MGTime.Day / schedule.GetCycles() % slot.data.Length].groupData)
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
}
