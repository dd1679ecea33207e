namespace duzero.sdk;

/// <summary>Calls that networks and development tools may make. Nothing follows from them in this build.</summary>
public sealed partial class AdsHelper
{
    public void checkUseAds() { }
    public void checkResumeAudio() { }
    public void onCloseFullGift(bool isFull) { }

    public void loadFullEditor() { }
    public void showFullEditor() { }
    public void loadGiftEditor() { }
    public void showGiftEditor() { }
    public void showRectEditor(AD_BANNER_POS location, float width, int maxH, float dxCenter, float dyVertical) { }
    public void hideRectEditor() { }
}
