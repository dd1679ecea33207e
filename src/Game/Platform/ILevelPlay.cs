namespace Platform;

/// <summary>
/// A mediation SDK that runs inside the game. Its events are raised on the game's thread, never from within a call. Consent and
/// other privacy settings are passed on before <see cref="Initialize"/>, and again when they change.
/// </summary>
public interface ILevelPlay
{
    event Action? Initialized;
    event Action<string>? InitializationFailed;

    /// <summary>Raised for each paid impression of an ad, whatever its format.</summary>
    event Action<LevelPlayImpression>? ImpressionPaid;

    void SetMetaData(string key, string value);
    void SetConsent(bool isGiven);
    void TrackNetworkState(bool isOn);
    void ValidateIntegration();
    void LoadRewardedManually(bool isOn);
    void Initialize(string appKey, string userId, params LevelPlayFormat[] formats);
    void Pause(bool isPaused);

    ILevelPlayAd Create(LevelPlayFormat format, string adUnitId);

    /// <param name="isAdaptive">Whether the banner fits the width of the screen instead of having the standard size.</param>
    ILevelPlayAd CreateBanner(string adUnitId, bool isAdaptive, bool isAtTop, string placement);
}
