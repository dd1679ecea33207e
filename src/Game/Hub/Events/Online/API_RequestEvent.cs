using Myapi;

/// <summary>Receives events from the backend.</summary>
public sealed class API_RequestEvent : SingleTonApi<API_RequestEvent, List<DB_Event>>
{
    /// <summary>Does nothing, as no backend serves events yet; the callback is never called.</summary>
    public void RequestData(Action<List<DB_Event>?> cb, DataUser? infor, int timeOut) { }

    public override void Process(long idRequest, List<DB_Event> data) => InvokeCallback(idRequest, data);

    public override void OnError(long idRequest, string error)
    {
        base.OnError(idRequest, error);
        InvokeCallback(idRequest, null);
    }
}
