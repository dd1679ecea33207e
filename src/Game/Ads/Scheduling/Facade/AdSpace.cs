using duzero.sdk;

namespace Ads;

/// <summary>
/// The lower part of the screen, reserved for a large ad while a popup is open. The popup's window makes room before the ad
/// appears, so that no button moves under the player's finger.
/// </summary>
public static class AdSpace
{
    /// <summary>Distance of a rectangle ad from the bottom, as a fraction of the screen's height.</summary>
    const float Margin = 0.02f;
    const float Height = 620;

    /// <summary>Adds ads to a win or lose screen, below a window of at most 1090 pixels in height.</summary>
    public static void AddEndScreenAds(this SceneObject popup, SceneObject window) =>
        popup.Add(new ObjectWinLoseAds { window = window, DyVer = Margin });

    /// <summary>Adds a rectangle or native ad to a panel, below a window of at most 1090 pixels in height.</summary>
    public static void AddPanelAd(this SceneObject panel, SceneObject window, string placement, E_PlacementNative native)
    {
        var frame = panel.NativeAd(0, -752, native);
        frame.LocalScale = new Vector2(0.82f);
        panel.Add(new ObjectRectNative { window = window, place = placement, objNative = frame, DyVer = Margin });
    }

    /// <summary>Moves a window above the space while ads may appear, or to the centre of the screen.</summary>
    internal static void MakeRoom(SceneObject? window, bool hasAd)
    {
        if (window?.RectOrNull is not { } rect) return;
        var isCentered = !hasAd || AdsHelper.Instance == null || AdsHelper.isRemoveAds(0);
        rect.AnchoredPosition = new Vector2(0, isCentered ? 0 : Height + (rect.Size.Y - Canvas.Size.Y) / 2);
    }
}
