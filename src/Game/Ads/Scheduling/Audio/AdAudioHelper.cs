/// <summary>Offers a short audio ad with a small picture in a slot of the screen.</summary>
public sealed class AdAudioHelper : Component
{
    public static AdAudioHelper? Instance { get; private set; }

    public static void show(Canvas? cv, UiRect? rectTf) { }
    public static void hide() { }
    public static void close() { }

    protected override void OnDestroy() => Instance = null;
}
