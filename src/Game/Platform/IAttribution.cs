namespace Platform;

/// <summary>The service that tells where a player came from; its events come on the game's thread.</summary>
public interface IAttribution
{
    /// <summary>What is known of the install, a JSON object.</summary>
    event Action<string>? ConversionData;
    event Action<string>? ConversionFailed;

    /// <summary>The game was opened by a link: "FOUND" and the link's values, or why there are none.</summary>
    event Action<string, IReadOnlyDictionary<string, object?>>? DeepLink;

    void Start();
    void LogEvent(string name, IReadOnlyDictionary<string, string> parameters);

    /// <param name="mediation">The service's own number of the mediation that sold the ad.</param>
    void LogAdRevenue(string network, long mediation, string currency, double revenue, IReadOnlyDictionary<string, string> parameters);

    /// <summary>Another game of the maker was shown here, or its store page is about to open.</summary>
    void RecordPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters);
    void FollowPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters);
}
