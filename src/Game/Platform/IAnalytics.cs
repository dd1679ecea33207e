namespace Platform;

/// <summary>The external analytics services.</summary>
public interface IAnalytics
{
    /// <summary>Initialises the main service. Returns "Available", or the reason why it is unavailable.</summary>
    Task<string> Connect();

    /// <summary>Logs an event to the main service; its values are strings, longs or doubles.</summary>
    void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters);
    void SetUserProperty(string name, string value);

    /// <summary>Logs an event to the engine's own service, which is always ready.</summary>
    void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters);
}
