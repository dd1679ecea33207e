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

/// <summary>The way to the analytics services.</summary>
public static class Analytics
{
    static Analytics() => Statics.OnReset(() => Service = new Nobody());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IAnalytics Service { get; set; } = new Nobody();

    sealed class Nobody : IAnalytics
    {
        public Task<string> Connect() => Task.FromResult("UnavailableOther");
        public void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters) { }
        public void SetUserProperty(string name, string value) { }
        public void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters) { }
    }
}
