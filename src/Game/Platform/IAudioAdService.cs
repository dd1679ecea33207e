namespace Platform;

/// <summary>
/// Plays short audio ads while the game runs, with a small image in a slot of the screen. Its events are raised on the game's
/// thread, never from within a call.
/// </summary>
public interface IAudioAdService
{
    /// <summary>Raised with the reason if an ad failed.</summary>
    event Action<AudioAdEvent, string>? EventRaised;

    /// <param name="done">Receives whether the service is ready, and the reason if it isn't.</param>
    void Initialize(string appKey, Action<bool, string> done);
    void SetConsent(string text);

    /// <summary>Loads an ad; <see cref="AudioAdEvent.Available"/> follows when it is ready.</summary>
    void Prepare(string placementId);

    /// <summary>Positions the image: in a slot, or offset from the centre of the screen.</summary>
    void Place(UiRect? slot, Vector2 offset);
    void Play();
    void Remove();
}
