namespace Myapi;

/// <summary>One client per kind of request, whose replies are read into objects and handed to whoever asked.</summary>
public abstract class SingleTonApi<T, TObj> : BaseApi where T : SingleTonApi<T, TObj>, new()
{
    static T? _instance;
    static SingleTonApi() => Statics.OnReset(() => _instance = null);

    protected long idCurrMax { get; private set; } = -1;
    protected Dictionary<long, Action<TObj?>> callBacks { get; } = [];

    public static T Instance => _instance ??= ApiManager.Instance!.checkApi<T>() ?? new T();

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

    /// <summary>Keeps a callback for a request's reply; gives the id to send it with.</summary>
    public long addQueueCallback(long idRequest, Action<TObj?>? callBack)
    {
        if (callBack == null) return idRequest;
        idCurrMax = idCurrMax < idRequest ? idRequest : idCurrMax + 1;
        callBacks[idCurrMax] = callBack;
        return idCurrMax;
    }

    /// <summary>Calls the one who asked, once.</summary>
    protected void Answer(long idRequest, TObj? reply)
    {
        if (callBacks.Remove(idRequest, out var callBack)) callBack(reply);
    }
}
