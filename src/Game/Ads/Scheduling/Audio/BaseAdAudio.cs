/// <summary>One audio ad service, as <see cref="AdAudioHelper"/> takes turns between them.</summary>
public abstract class BaseAdAudio : Component
{
    public abstract AdAudioType typeAdAudio { get; }

    public abstract void onStart();

    /// <summary>The player's consent, for services that ask for it.</summary>
    public virtual void onCMPOK(string iABTCv2String) { }

    public void show(int xOffset, int yOffset, int size) => Show(null, new Vector2(xOffset, yOffset));

    public void show(Canvas? cv, UiRect? rectTf)
    {
        if (cv.Exists() && rectTf != null) Show(rectTf, Vector2.Zero);
    }

    public abstract void updatePos(Canvas? cv, UiRect? rectTf);
    public abstract void hideAds();
    public virtual void close() { }

    /// <summary>Whether it may take its turn.</summary>
    public virtual bool isShow() => true;

    protected abstract void Show(UiRect? slot, Vector2 offset);
}
