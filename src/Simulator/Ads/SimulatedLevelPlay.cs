using Platform;

namespace Simulator;

/// <summary>Simulates the mediation SDK that runs inside the game.</summary>
sealed class SimulatedLevelPlay : ILevelPlay
{
    /// <summary>Its name in the rules.</summary>
    public const string Name = "levelplay";

    const double SecondsToStart = 0.5;

    readonly SimulatedPhone phone;
    readonly PlugInAds ads;
    readonly Dictionary<(AdKind, string), Ad> created = [];

    public SimulatedLevelPlay(SimulatedPhone phone)
    {
        this.phone = phone;
        ads = new(phone, Name, Tell);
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
        Later(SecondsToStart, () =>
        {
            if (Network.IsThere()) Initialized?.Invoke();
            else InitializationFailed?.Invoke("no network");
        });
    }

    public ILevelPlayAd Create(LevelPlayFormat format, string adUnitId) =>
        Remember(new(this, format == LevelPlayFormat.Rewarded ? AdKind.Rewarded : AdKind.Interstitial, adUnitId));

    public ILevelPlayAd CreateBanner(string adUnitId, bool isAdaptive, bool isAtTop, string placement) =>
        Remember(new(this, AdKind.Banner, adUnitId) { Place = new(isAtTop ? 0 : 1) });

    Ad Remember(Ad ad) => created[(ad.Kind, ad.AdUnitId)] = ad;

    void Tell(double after, AdMoment moment, AdSlot slot, AdRule rule) => Later(after, () =>
    {
        Write(moment.ToString(), slot.Kind.Name, slot.AdId);
        if (moment == AdMoment.Paid) ImpressionPaid?.Invoke(new(slot.Kind.Name, slot.AdId, rule.Network, rule.PaidValue / 1e9, ""));
        else if (moments.TryGetValue(moment, out var told)) created[(slot.Kind, slot.AdId)].Tell(told, new(slot.AdId, rule.Network, rule.Error));
    });

    static readonly Dictionary<AdMoment, LevelPlayMoment> moments = new()
    {
        [AdMoment.Loaded] = LevelPlayMoment.Loaded, [AdMoment.LoadFailed] = LevelPlayMoment.LoadFailed, [AdMoment.Showed] = LevelPlayMoment.Displayed, [AdMoment.ShowFailed] = LevelPlayMoment.DisplayFailed,
        [AdMoment.Clicked] = LevelPlayMoment.Clicked, [AdMoment.Rewarded] = LevelPlayMoment.Rewarded, [AdMoment.Dismissed] = LevelPlayMoment.Closed,
    };

    void Later(double seconds, Action action) => phone.Replies.InGame(seconds, action);

    void Write(string what, params object?[] arguments) => phone.Log.Write("call", Name, what, arguments);

    sealed class Ad(SimulatedLevelPlay client, AdKind kind, string adUnitId) : ILevelPlayAd
    {
        public event Action<LevelPlayMoment, LevelPlayInfo>? Happened;

        public AdKind Kind => kind;
        public string AdUnitId => adUnitId;
        public AdPlace Place { get; init; }

        public void Load()
        {
            client.Write(nameof(Load), kind.Name, adUnitId);
            client.ads.Load(kind, adUnitId, adUnitId);
        }

        public void Show(string placement)
        {
            client.Write(nameof(Show), kind.Name, adUnitId, placement);
            if (kind == AdKind.Banner) client.ads.ShowBeside(kind, adUnitId, Place);
            else if (!client.ads.ShowFull(kind, adUnitId)) client.Later(0, () => Tell(LevelPlayMoment.DisplayFailed, new(adUnitId, "", "not ready")));
        }

        public void Hide() => client.ads.Hide(kind);
        public void Destroy() => client.ads.Destroy(kind);

        public void Tell(LevelPlayMoment moment, LevelPlayInfo info) => Happened?.Invoke(moment, info);
    }
}
