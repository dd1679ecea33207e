/// <summary>One audio ad service, as <see cref="AdAudioHelper"/> takes turns between them.</summary>
public abstract class BaseAdAudio : Component
{
    public abstract AdAudioType typeAdAudio { get; }

    public abstract void onStart();

    /// <summary>The consent step ended without an answer.</summary>
    public virtual void onShowCmpNative() { }

    /// <summary>The player's consent, for services that ask for it.</summary>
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

    /// <summary>Follows a slot that has changed.</summary>
    public BaseAdAudio updatePos(Canvas? cv, UiRect? rectTf)
    {
        if (cv.Exists() && rectTf != null) Place(rectTf);
        return this;
    }

    public abstract void hideAds();
    public virtual void close() { }

    /// <summary>Whether it may take its turn.</summary>
    public virtual bool isShow() => true;

    protected abstract void Show(UiRect? slot, Vector2 offset);
    protected abstract void Place(UiRect slot);
}
