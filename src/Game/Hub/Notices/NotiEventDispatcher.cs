/// <summary>
/// Tracks which kinds of notices are due, and updates the marks that show them. A result is computed when it is first
/// asked for and cached until the kind is posted again. Nothing in the game uses this.
/// </summary>
public sealed class NotiEventDispatcher : EventDispatcherBase<NotiEventDispatcher, ENotiEvent, bool>
{
    readonly Dictionary<ENotiEvent, delegateBool?> _callback = [];

    /// <summary>Whether the cached result is still valid.</summary>
    readonly Dictionary<ENotiEvent, bool> _stateCallback = [];
    readonly Dictionary<ENotiEvent, bool> _result = [];

    /// <summary>Kinds to post in the next frame.</summary>
    readonly List<ENotiEvent> listPostEvent = [];

    /// <summary>Sets the callback that decides whether a notice is due.</summary>
    public void RegisterCallback(ENotiEvent eventID, delegateBool? callback)
    {
        _callback[eventID] = callback;
        _result[eventID] = false;
        _stateCallback[eventID] = false;
    }

    public void RemoveCallBack(ENotiEvent eventID)
    {
        if (!_callback.Remove(eventID)) return;
        _result.Remove(eventID);
        _stateCallback.Remove(eventID);
    }

    public bool onProgressCallBack(ENotiEvent eventID) => _callback.GetValueOrDefault(eventID)?.Invoke() ?? false;

    public bool GetResult(ENotiEvent eventID)
    {
        if (!_callback.ContainsKey(eventID)) return false;
        if (!_stateCallback.GetValueOrDefault(eventID)) Recompute(eventID);
        return _result[eventID];
    }

    /// <summary>Sends the current result to the listeners; without any, only invalidates the cached one.</summary>
    public void PostEvent(ENotiEvent eventID)
    {
        if (_listeners.TryGetValue(eventID, out var listeners) && listeners != null)
        {
            listeners(Recompute(eventID));
            return;
        }
        if (_stateCallback.ContainsKey(eventID)) _stateCallback[eventID] = false;
        _listeners.Remove(eventID);
    }

    /// <summary>Posts in the next frame, once for all calls until then.</summary>
    public void PostEventNoti(ENotiEvent eventID)
    {
        if (listPostEvent.Contains(eventID)) return;
        listPostEvent.Add(eventID);
        MainThread.Post(() =>
        {
            listPostEvent.Remove(eventID);
            PostEvent(eventID);
        });
    }

    bool Recompute(ENotiEvent eventID)
    {
        _stateCallback[eventID] = true;
        _result[eventID] = onProgressCallBack(eventID);
        return _result[eventID];
    }

    public delegate bool delegateBool();
}
