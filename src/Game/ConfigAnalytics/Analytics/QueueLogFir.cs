namespace duzero.sdk;

/// <summary>An event or a user property that waits for the analytics service.</summary>
public sealed class QueueLogFir(string name)
{
    public string eventName = name;

    /// <summary>The value of a user property; empty for an event.</summary>
    public string extral = "";
    public Dictionary<string, object>? memParams;
}
