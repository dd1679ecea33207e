/// <summary>Calls the listeners that are registered for an event id.</summary>
public abstract class EventDispatcherBase<T, TEventID, TParam> : SingletonObj<T> where T : class, new() where TEventID : notnull
{
    protected readonly Dictionary<TEventID, Action<TParam>?> _listeners = [];

    public void RegisterListener(TEventID eventID, Action<TParam> callback) =>
        _listeners[eventID] = _listeners.GetValueOrDefault(eventID) + callback;

    public void RemoveListener(TEventID eventID, Action<TParam> callback)
    {
        if (_listeners.TryGetValue(eventID, out var listeners)) _listeners[eventID] = listeners - callback;
    }

    public void PostEvent(TEventID eventID, TParam param)
    {
        if (!_listeners.TryGetValue(eventID, out var listeners)) return;
        if (listeners == null) _listeners.Remove(eventID);
        else listeners(param);
    }

    public void ClearAllListener() => _listeners.Clear();
}
