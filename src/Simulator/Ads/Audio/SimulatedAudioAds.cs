using Platform;

namespace Simulator;

/// <summary>Simulates an audio ad service: plays a jingle and shows the image of an invented game.</summary>
public sealed class SimulatedAudioAds(SimulatedPhone phone, string name, bool canSkip) : IAudioAdService
{
    UiRect? slot;
    Vector2 offset;
    AudioAdView? view;

    public event Action<AudioAdEvent, string>? EventRaised;

    public static void Install(SimulatedPhone phone)
    {
        AudioAds.Icon = new SimulatedAudioAds(phone, "audio icon", canSkip: false);
        AudioAds.Rectangle = new SimulatedAudioAds(phone, "audio card", canSkip: true);
    }

    public void Initialize(string appKey, Action<bool, string> done) => Later(0.3, () => done(true, ""));

    public void SetConsent(string text) { }

    public void Prepare(string placementId) => Later(1, () => Raise(AudioAdEvent.Available));

    public void Place(UiRect? slot, Vector2 offset)
    {
        this.slot = slot;
        this.offset = offset;
    }

    public void Play() => Later(0.2, () =>
    {
        if (view.Exists() || slot is { Owner.IsActive: false })
        {
            Raise(AudioAdEvent.Failed);
            return;
        }
        Raise(AudioAdEvent.Started);
        view = AudioAdView.Open(slot, offset, canSkip, adEvent =>
        {
            Raise(adEvent);
            // The icon service loads the next ad by itself.
            if (!canSkip) Prepare("");
        });
    });

    public void Remove()
    {
        if (view.Exists()) view.Owner.Destroy();
    }

    void Later(double seconds, Action action) => phone.Replies.OnGameThread(seconds, action);

    void Raise(AudioAdEvent adEvent)
    {
        phone.Log.Write("event", name, adEvent.ToString(), []);
        EventRaised?.Invoke(adEvent, "");
    }
}
