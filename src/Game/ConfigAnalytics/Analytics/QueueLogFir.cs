namespace duzero.sdk;

/// <summary>An event or user property queued until the analytics service is ready.</summary>
public sealed class QueueLogFir(string name)
{
    public string eventName = name;

    /// <summary>The value of a user property; empty for an event.</summary>
    public string extral = "";
    public Dictionary<string, object>? memParams;
}
