namespace Platform;

/// <summary>The analytics services outside the game.</summary>
public interface IAnalytics
{
    /// <summary>Gets the main service ready; "Available", or what stands in its way.</summary>
    Task<string> Connect();

    /// <summary>An event of the main service; its values are text, 64-bit whole numbers or doubles.</summary>
    void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters);
    void SetUserProperty(string name, string value);

    /// <summary>An event of the engine's own service, which is always ready.</summary>
    void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters);
}
