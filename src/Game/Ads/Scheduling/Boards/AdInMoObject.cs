namespace duzero.sdk;

/// <summary>A board of <see cref="AdInMoHelper"/>. Nothing in the game uses this.</summary>
public sealed class AdInMoObject : BaseAdCanvasObject
{
    public override void hideAds()
    {
        Log.Info("mysdk: adcv adInMo hideAds");
        base.hideAds();
    }
}
