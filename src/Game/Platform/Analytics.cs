namespace Platform;

/// <summary>Provides access to the analytics services.</summary>
public static class Analytics
{
    static Analytics() => Statics.OnReset(() => Service = new NoService());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IAnalytics Service { get; set; } = new NoService();

    sealed class NoService : IAnalytics
    {
        public Task<string> Connect() => Task.FromResult("UnavailableOther");
        public void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters) { }
        public void SetUserProperty(string name, string value) { }
        public void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters) { }
    }
}
