namespace Platform;

/// <summary>The way to the attribution service.</summary>
public static class Attribution
{
    static Attribution() => Statics.OnReset(() => Service = new Nobody());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IAttribution Service { get; set; } = new Nobody();

    sealed class Nobody : IAttribution
    {
        public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) { }
    }
}
