namespace Platform;

/// <summary>The service that tells where a player came from. Its events are raised on the game's thread.</summary>
public interface IAttribution
{
    /// <summary>Raised with what is known about the install, as a JSON object.</summary>
    event Action<string>? ConversionData;
    event Action<string>? ConversionFailed;

    /// <summary>
    /// Raised when a link has opened the game, with "FOUND" and the link's values, or with the reason why there are none.
    /// </summary>
    event Action<string, IReadOnlyDictionary<string, object?>>? DeepLink;

    void Start();
    void LogEvent(string name, IReadOnlyDictionary<string, string> parameters);

    /// <param name="mediation">The service's own code for the mediation platform that sold the ad.</param>
    void LogAdRevenue(string network, long mediation, string currency, double revenue, IReadOnlyDictionary<string, string> parameters);

    /// <summary>
    /// Records an ad for another of the publisher's games; <see cref="FollowPromotion"/> records the visit to its store page.
    /// </summary>
    void RecordPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters);
    void FollowPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters);
}
