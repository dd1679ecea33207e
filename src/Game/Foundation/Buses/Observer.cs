/// <summary>Notifications by topic, delivered once to each registered callback.</summary>
public static class Observer
{
    static readonly Dictionary<string, HashSet<CallBackObserver>> dictObserver = [];

    static Observer() => Statics.OnReset(dictObserver.Clear);

    public static HashSet<CallBackObserver> CreateListObserverForTopic(string topicName)
    {
        if (dictObserver.TryGetValue(topicName, out var callbacks)) return callbacks;
        callbacks = [];
        dictObserver.Add(topicName, callbacks);
        return callbacks;
    }

    public static void AddObserver(string topicName, CallBackObserver callbackObserver) =>
        CreateListObserverForTopic(topicName).Add(callbackObserver);

    public static void RemoveObserver(string topicName, CallBackObserver callbackObserver) =>
        CreateListObserverForTopic(topicName).Remove(callbackObserver);

    public static void Notify(string topicName) => Notify(topicName, null);

    /// <summary>
    /// Calls all callbacks of a topic, even if one throws. Callbacks added or removed during the call take effect next time.
    /// </summary>
    public static void Notify(string topicName, object? Data)
    {
        foreach (var callback in CreateListObserverForTopic(topicName).ToArray())
        {
            try
            {
                callback(Data);
            }
            catch (Exception e)
            {
                Log.Error($"observer of {topicName} failed", e);
            }
        }
    }

    public delegate void CallBackObserver(object? data);
}
