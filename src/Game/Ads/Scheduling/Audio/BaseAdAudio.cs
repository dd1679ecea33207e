/// <summary>One of the audio ad services that <see cref="AdAudioHelper"/> uses in turn.</summary>
public abstract class BaseAdAudio : Component
{
    public abstract AdAudioType typeAdAudio { get; }

    protected static AdAudioHelper Helper => AdAudioHelper.Instance!;

    public abstract void onStart();

    /// <summary>Called when the consent form opens, or when none is due.</summary>
    public virtual void onShowCmpNative() { }

    /// <summary>Receives the player's answer to the consent form.</summary>
    public virtual void onCMPOK(string iABTCv2String) { }

    public BaseAdAudio show(int xOffset, int yOffset, int size)
    {
        Show(null, new Vector2(xOffset, yOffset));
        return this;
    }

    public BaseAdAudio show(Canvas? cv, UiRect? rectTf)
    {
        if (cv.Exists() && rectTf != null) Show(rectTf, Vector2.Zero);
        return this;
    }

    /// <summary>Moves the ad to a slot that has changed.</summary>
    public BaseAdAudio updatePos(Canvas? cv, UiRect? rectTf)
    {
        if (cv.Exists() && rectTf != null) Place(rectTf);
        return this;
    }

    public abstract void hideAds();
    public virtual void close() { }

    /// <summary>Returns whether the service may show an ad now.</summary>
    public virtual bool isShow() => true;

    protected abstract void Show(UiRect? slot, Vector2 offset);
    protected abstract void Place(UiRect slot);
}
