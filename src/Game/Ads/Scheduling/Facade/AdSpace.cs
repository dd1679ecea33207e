using duzero.sdk;

/// <summary>
/// The lower part of the screen, where a large ad stands while a popup is up. The popup's window makes room for it before
/// the ad is there, so that no button moves from under a finger.
/// </summary>
public static class AdSpace
{
    /// <summary>Distance of a rectangle ad from the screen's edge, as a share of the screen.</summary>
    const float Margin = 0.02f;
    const float Height = 620;

    /// <summary>Gives a win or lose screen its ads, below a window of at most 1090 pixels.</summary>
    public static void AddEndScreenAds(this SceneObject popup, SceneObject window) =>
        popup.Add<ObjectWinLoseAds>(ads => (ads.window, ads.DyVer) = (window, Margin));

    /// <summary>Gives a panel a rectangle ad or a native one, below a window of at most 1090 pixels.</summary>
    public static void AddPanelAd(this SceneObject panel, SceneObject window, string place, E_PlacementNative native)
    {
        var frame = panel.NativeAd(0, -752, native);
        frame.LocalScale = new Vector2(0.82f);
        panel.Add<ObjectRectNative>(ad => (ad.window, ad.place, ad.objNative, ad.DyVer) = (window, place, frame, Margin));
    }

    /// <summary>Stands a window on the space while ads may come, or in the screen's middle.</summary>
    internal static void MakeRoom(SceneObject? window, bool hasAd)
    {
        if (window?.Rect is not { } place) return;
        var isFree = !hasAd || !AdsHelper.Instance.Exists() || AdsHelper.isRemoveAds(0);
        place.AnchoredPosition = new Vector2(0, isFree ? 0 : Height + (place.Size.Y - Canvas.Size.Y) / 2);
    }
}
