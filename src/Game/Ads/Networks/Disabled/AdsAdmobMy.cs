namespace duzero.plugin.Android;

/// <summary>The older way to native ads of the main network, which leads nowhere any more.</summary>
public sealed class AdsAdmobMy() : NativeAdListener("duzero.plugin.util.IFAdsAdmobMy")
{
    public override void showNative(string nativeId, int x, int y, int w, int h) { }
    public override void hideNative() { }
}
