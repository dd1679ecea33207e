namespace duzero.sdk;

/// <summary>A board of the main network; it stays hidden until its ad has loaded. Nothing in the game uses this.</summary>
public sealed class GoogleObject : BaseAdCanvasObject
{
    bool isAdLoaded;

    protected override bool HasImage => isAdLoaded;

    public override bool isLoaded() => isAdLoaded;

    public void OnAdLoaded()
    {
        isAdLoaded = true;
        showAds();
    }
}
