using System.Collections;

namespace Hub;

/// <summary>Starts the local events when the hub opens, and counts what the player does in the games as progress.</summary>
public sealed class EventProgressTracker : Component
{
    const float SecondsBetweenUpdates = 60;

    /// <summary>The action that counts as progress for the events of each collection, and its game.</summary>
    static readonly Dictionary<short, (EMission Mission, EGameGet Game)> collections = new()
    {
        [1] = (EMission.Game_Jump_Play, EGameGet.Game_Jump),
        [2] = (EMission.Game_Merge_Level, EGameGet.Game_Merge),
    };

    public required EventManager events;

    /// <summary>Called when an event has progressed, and every minute.</summary>
    public Action? Changed { get; set; }

    /// <summary>The running events whose game can be played.</summary>
    public IEnumerable<DB_Event> PlayableEvents => events.GetAllDBEvent().Where(IsPlayable);

    public static EGameGet GameOf(DB_Event dbEvent) => collections[dbEvent.idCollection].Game;

    /// <summary>Closes events that are over and starts the next ones.</summary>
    public void RefreshEvents()
    {
        events.UpdateEvent();
        events.RequestEventLocal();
    }

    protected override void OnStart()
    {
        DataMissionGet.Counted += Count;
        After(PimbrelMain.HubLayout.SecondsToDefer, () =>
        {
            RefreshEvents();
            Run(Watch());
        });
    }

    protected override void OnDestroy() => DataMissionGet.Counted -= Count;

    /// <summary>Updates the events every minute, as the program may be left open for longer than an event lasts.</summary>
    IEnumerator Watch()
    {
        while (true)
        {
            Changed?.Invoke();
            yield return Wait.Realtime(SecondsBetweenUpdates);
            events.UpdateEvent();
        }
    }

    void Count(EMission mission, int gain)
    {
        RefreshEvents();
        foreach (var dbEvent in events.GetAllDBEvent())
        {
            var isCounted = collections.TryGetValue(dbEvent.idCollection, out var collection) && collection.Mission == mission;
            if (isCounted && dbEvent.status == EEventStatus.Active) events.AddProgress(dbEvent.id, gain, isAdd: true);
        }
        Changed?.Invoke();
    }

    static bool IsPlayable(DB_Event dbEvent) =>
        dbEvent.status != EEventStatus.Close
        && collections.TryGetValue(dbEvent.idCollection, out var collection)
        && MinigamesUI.IsPlayable(collection.Game);
}
