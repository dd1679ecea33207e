namespace duzero.plugin.Android;

/// <summary>Legacy interface to the main network's native ads. It no longer does anything.</summary>
public sealed class AdsAdmobMy() : NativeAdListener("duzero.plugin.util.IFAdsAdmobMy")
{
    public override void showNative(string nativeId, int x, int y, int w, int h) { }
    public override void hideNative() { }
}
