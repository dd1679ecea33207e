namespace Platform;

/// <summary>Provides access to the attribution service.</summary>
public static class Attribution
{
    static Attribution() => Statics.OnReset(() => Service = new NoService());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IAttribution Service { get; set; } = new NoService();

    sealed class NoService : IAttribution
    {
        public event Action<string>? ConversionData { add { } remove { } }
        public event Action<string>? ConversionFailed { add { } remove { } }
        public event Action<string, IReadOnlyDictionary<string, object?>>? DeepLink { add { } remove { } }
        public void Start() { }
        public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) { }
        public void LogAdRevenue(string network, long mediation, string currency, double revenue,
            IReadOnlyDictionary<string, string> parameters)
        { }
        public void RecordPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters) { }
        public void FollowPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters) { }
    }
}
