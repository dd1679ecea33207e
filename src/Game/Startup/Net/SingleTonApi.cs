namespace Myapi;

/// <summary>Client for one kind of request. Parses each reply into an object and passes it to the request's callback.</summary>
public abstract class SingleTonApi<T, TObj> : BaseApi where T : SingleTonApi<T, TObj>, new()
{
    static T? _instance;

    static SingleTonApi() => Statics.OnReset(() => _instance = null);

    public static T Instance => _instance ??= ApiManager.Instance!.checkApi<T>() ?? new T();

    protected long idCurrMax { get; private set; } = -1;
    protected Dictionary<long, Action<TObj?>> callBacks { get; } = [];

    public override void onLoadOk(long idRequest, string data)
    {
        try
        {
            Process(idRequest, Json.Read<TObj>(data)!);
        }
        catch (Exception e)
        {
            OnError(idRequest, e.ToString());
        }
    }

    public override void onLoadErr(long idRequest, string err) => OnError(idRequest, err);

    public virtual void OnError(long idRequest, string error) { }
    public virtual void Process(long idRequest, TObj data) { }

    /// <summary>Registers a callback for a request's reply. Returns the id to send the request with.</summary>
    public long addQueueCallback(long idRequest, Action<TObj?>? callBack)
    {
        if (callBack == null) return idRequest;
        idCurrMax = idCurrMax < idRequest ? idRequest : idCurrMax + 1;
        callBacks[idCurrMax] = callBack;
        return idCurrMax;
    }

    /// <summary>Passes the reply to the request's callback, once.</summary>
    protected void InvokeCallback(long idRequest, TObj? reply)
    {
        if (callBacks.Remove(idRequest, out var callBack)) callBack(reply);
    }
}
