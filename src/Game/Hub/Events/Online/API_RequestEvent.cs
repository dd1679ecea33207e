using Myapi;

/// <summary>Reads the events that the backend sends.</summary>
public sealed class API_RequestEvent : SingleTonApi<API_RequestEvent, List<DB_Event>>
{
    /// <summary>No backend serves events yet, so the callback waits in vain.</summary>
    public void RequestData(Action<List<DB_Event>?> cb, DataUser? infor, int timeOut) { }

    public override void Process(long idRequest, List<DB_Event> data) => Answer(idRequest, data);

    public override void OnError(long idRequest, string error)
    {
        base.OnError(idRequest, error);
        Answer(idRequest, null);
    }
}
