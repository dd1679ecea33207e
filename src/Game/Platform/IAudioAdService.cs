namespace Platform;

/// <summary>
/// Plays short spoken advertisements beside the running game, with a small picture in a slot of the screen.
/// It tells what happens on the game's thread, never from inside a call.
/// </summary>
public interface IAudioAdService
{
    event Action<AudioAdEvent, string>? Happened;

    void Initialize(string appKey, Action<bool, string> done);
    void SetConsent(string text);

    /// <summary>Gets an advertisement ready; "available" tells when.</summary>
    void Prepare(string placementId);

    /// <summary>Says where the picture belongs: in a slot, or at a distance from the middle of the screen.</summary>
    void Place(UiRect? slot, Vector2 offset);
    void Play();
    void Remove();
}
