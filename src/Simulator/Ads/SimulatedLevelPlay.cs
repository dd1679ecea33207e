using Platform;

namespace Simulator;

/// <summary>Simulates the mediation SDK that runs inside the game.</summary>
sealed class SimulatedLevelPlay : ILevelPlay
{
    /// <summary>The SDK's name in the rules.</summary>
    public const string Name = "levelplay";

    const double StartDelay = 0.5;

    static readonly Dictionary<AdEvent, LevelPlayEvent> events = new()
    {
        [AdEvent.Loaded] = LevelPlayEvent.Loaded,
        [AdEvent.LoadFailed] = LevelPlayEvent.LoadFailed,
        [AdEvent.Showed] = LevelPlayEvent.Displayed,
        [AdEvent.ShowFailed] = LevelPlayEvent.DisplayFailed,
        [AdEvent.Clicked] = LevelPlayEvent.Clicked,
        [AdEvent.Rewarded] = LevelPlayEvent.Rewarded,
        [AdEvent.Dismissed] = LevelPlayEvent.Closed,
    };

    readonly SimulatedPhone phone;
    readonly PlugInAds ads;
    readonly Dictionary<(AdKind, string), Ad> created = [];

    public SimulatedLevelPlay(SimulatedPhone phone)
    {
        this.phone = phone;
        ads = new(phone, Name, Raise);
    }

    public event Action? Initialized;
    public event Action<string>? InitializationFailed;
    public event Action<LevelPlayImpression>? ImpressionPaid;

    public void SetMetaData(string key, string value) => Write(nameof(SetMetaData), key, value);
    public void SetConsent(bool isGiven) => Write(nameof(SetConsent), isGiven);
    public void TrackNetworkState(bool isOn) { }
    public void ValidateIntegration() { }
    public void LoadRewardedManually(bool isOn) { }
    public void Pause(bool isPaused) { }

    public void Initialize(string appKey, string userId, params LevelPlayFormat[] formats)
    {
        Write(nameof(Initialize), appKey);
        Later(StartDelay, () =>
        {
            if (Network.IsAvailable()) Initialized?.Invoke();
            else InitializationFailed?.Invoke("no network");
        });
    }

    public ILevelPlayAd Create(LevelPlayFormat format, string adUnitId)
    {
        var kind = format == LevelPlayFormat.Rewarded ? AdKind.Rewarded : AdKind.Interstitial;
        return Register(new(this, kind, adUnitId));
    }

    public ILevelPlayAd CreateBanner(string adUnitId, bool isAdaptive, bool isAtTop, string placement) =>
        Register(new(this, AdKind.Banner, adUnitId) { Position = new(isAtTop ? 0 : 1) });

    Ad Register(Ad ad)
    {
        created[(ad.Kind, ad.AdUnitId)] = ad;
        return ad;
    }

    void Raise(double delay, AdEvent adEvent, AdSlot slot, AdRule rule) => Later(delay, () =>
    {
        Write(adEvent.ToString(), slot.Kind.Name, slot.AdId);
        if (adEvent == AdEvent.Paid)
            ImpressionPaid?.Invoke(new(slot.Kind.Name, slot.AdId, rule.Network, rule.PaidValue / 1e9, ""));
        else if (events.TryGetValue(adEvent, out var mapped))
            created[(slot.Kind, slot.AdId)].Raise(mapped, new(slot.AdId, rule.Network, rule.Error));
    });

    void Later(double seconds, Action action) => phone.Replies.OnGameThread(seconds, action);

    void Write(string method, params object?[] arguments) => phone.Log.Write("call", Name, method, arguments);

    sealed class Ad(SimulatedLevelPlay client, AdKind kind, string adUnitId) : ILevelPlayAd
    {
        public event Action<LevelPlayEvent, LevelPlayInfo>? EventRaised;

        public AdKind Kind => kind;
        public string AdUnitId => adUnitId;
        public AdPosition Position { get; init; }

        public void Load()
        {
            client.Write(nameof(Load), kind.Name, adUnitId);
            client.ads.Load(kind, adUnitId, adUnitId);
        }

        public void Show(string placement)
        {
            client.Write(nameof(Show), kind.Name, adUnitId, placement);
            if (kind == AdKind.Banner)
                client.ads.ShowSideAd(kind, adUnitId, Position);
            else if (!client.ads.ShowFull(kind, adUnitId))
                client.Later(0, () => Raise(LevelPlayEvent.DisplayFailed, new(adUnitId, "", "not ready")));
        }

        public void Hide() => client.ads.Hide(kind);
        public void Destroy() => client.ads.Destroy(kind);

        public void Raise(LevelPlayEvent adEvent, LevelPlayInfo info) => EventRaised?.Invoke(adEvent, info);
    }
}
