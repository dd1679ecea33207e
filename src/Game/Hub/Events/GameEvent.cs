/// <summary>Global callbacks between subsystems that don't reference each other.</summary>
public static class GameEvent
{
    static GameEvent() => Statics.OnReset(() =>
    {
        OnStartGame = null;
        OnNewDay = null;
        OnNewWeek = null;
        OnStartGameplay = null;
        OnSyncData = null;
        OnRequestGetAccessDone = null;
        OnReceiveSubcription = null;
        OnCloseEvent = null;
        OnReceiveResource = null;
        OnGetPackConfig = null;
    });

    public static Action? OnStartGame { get; set; }
    public static Action? OnNewDay { get; set; }
    public static Action? OnNewWeek { get; set; }
    public static Action? OnStartGameplay { get; set; }
    public static Action<DataUser>? OnSyncData { get; set; }
    public static Action? OnRequestGetAccessDone { get; set; }

    /// <summary>Receives the product id of the subscription.</summary>
    public static Action<string>? OnReceiveSubcription { get; set; }

    /// <summary>Receives the event's id, collection, name and position.</summary>
    public static Action<string, int, EEventName, EEventPosition>? OnCloseEvent { get; set; }

    /// <summary>Receives how to present the rewards, their source, what to call after the presentation, and the rewards.</summary>
    public static Action<ETypeReceiveGiftt, string, Action?, DataResource[]>? OnReceiveResource { get; set; }
    public static Action? OnGetPackConfig { get; set; }
}
