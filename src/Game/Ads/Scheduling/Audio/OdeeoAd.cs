using Platform;

/// <summary>Audio ads with a small round image. An ad is loaded on the first request and shown as soon as it is ready.</summary>
public sealed class OdeeoAd : BaseAdAudio
{
    bool isInit, isCreateAd, isAdOk;
    State stateShowAd;
    string memiABTCv2String = "";

    static IAudioAdService? Service => AdIdsConfig.OdeeoAppkey == "" ? null : AudioAds.Icon;

    public override AdAudioType typeAdAudio => AdAudioType.Odeeo;

    public override void onStart()
    {
        if (Service is not { } service) return;
        isInit = false;
        isCreateAd = false;
        service.EventRaised -= OnAdEvent;
        service.EventRaised += OnAdEvent;
        Log.Info("mysdk: adau Odeeo init");
        service.Initialize(AdIdsConfig.OdeeoAppkey, (ok, message) =>
        {
            Log.Info("mysdk: adau Odeeo " + (ok ? "OnInitializationSuccess" : "OnInitializationFailed=" + message));
            isInit = ok;
            if (ok && memiABTCv2String != "") onCMPOK(memiABTCv2String);
        });
    }

    public override void onCMPOK(string iABTCv2String)
    {
        memiABTCv2String = isInit ? "" : iABTCv2String;
        if (isInit) Service?.SetConsent(iABTCv2String);
    }

    protected override void Show(UiRect? slot, Vector2 offset)
    {
        if (Service is not { } service) return;
        Log.Info("mysdk: adau Odeeo show" + (slot != null ? 1 : 2));
        if (!isInit)
        {
            onStart();
            return;
        }
        service.Place(slot, offset);
        if (isAdOk)
        {
            Play(service);
            return;
        }
        stateShowAd = State.Waiting;
        if (!isCreateAd) service.Prepare(AdIdsConfig.OdeeoPlacementId);
        isCreateAd = true;
    }

    protected override void Place(UiRect slot)
    {
        if (isCreateAd) Service?.Place(slot, Vector2.Zero);
    }

    public override void hideAds() => stateShowAd = State.Idle;

    public override void close()
    {
        if (!isInit) return;
        Service?.Remove();
        isCreateAd = false;
        isAdOk = false;
    }

    protected override void OnDestroy()
    {
        if (AudioAds.Icon is { } service) service.EventRaised -= OnAdEvent;
    }

    void Play(IAudioAdService service)
    {
        isAdOk = false;
        stateShowAd = State.Showing;
        service.Play();
    }

    void OnAdEvent(AudioAdEvent adEvent, string reason)
    {
        Log.Info($"mysdk: adau Odeeo {adEvent} {reason}");
        Helper.DuckMusic(adEvent);
        switch (adEvent)
        {
            case AudioAdEvent.Available when stateShowAd == State.Waiting:
                Play(Service!);
                break;
            case AudioAdEvent.Available or AudioAdEvent.Unavailable:
                isAdOk = adEvent == AudioAdEvent.Available;
                break;
            case AudioAdEvent.Started:
                Helper.onShowAd(this);
                break;
            case AudioAdEvent.Failed:
                // The next request prepares a new ad.
                stateShowAd = State.Idle;
                isCreateAd = false;
                break;
            case AudioAdEvent.Closed:
                if (stateShowAd == State.Showing) stateShowAd = State.Idle;
                Helper.onCloseAd(this);
                break;
        }
    }

    enum State { Idle, Waiting, Showing }
}
