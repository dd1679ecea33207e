namespace Platform;

/// <summary>A mediation that runs inside the game. It speaks on the game's thread, never from inside a call.</summary>
public interface ILevelPlay
{
    event Action? Initialized;
    event Action<string>? InitializationFailed;

    /// <summary>An ad of any format was seen and paid for.</summary>
    event Action<LevelPlayImpression>? ImpressionPaid;

    // What the player allows; said before the start, and again when it changes
    void SetMetaData(string key, string value);
    void SetConsent(bool isGiven);

    void TrackNetworkState(bool isOn);
    void ValidateIntegration();
    void LoadRewardedManually(bool isOn);
    void Initialize(string appKey, string userId, params LevelPlayFormat[] formats);
    void Pause(bool isPaused);

    ILevelPlayAd Create(LevelPlayFormat format, string adUnitId);

    /// <param name="isAdaptive">As wide as the screen allows, in place of the standard size.</param>
    ILevelPlayAd CreateBanner(string adUnitId, bool isAdaptive, bool isAtTop, string placement);
}
