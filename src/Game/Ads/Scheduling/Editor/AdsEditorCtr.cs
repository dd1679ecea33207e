namespace duzero.sdk;

/// <summary>Placeholder panels for ads, to lay out screens without an ad network or a phone.</summary>
public sealed class AdsEditorCtr : Component
{
    public const string Template = "Popup/AdsEditor";

    /// <summary>Size of a rectangle ad in units of 1/160 inch.</summary>
    static readonly Vector2 rectangleSize = new(300, 250);

    public required SceneObject adsEditor;
    public required SceneObject fullEditor;
    public required SceneObject giftEditor;
    public required UiRect rectEditor;
    public required LoadingAdsCtr loadingAdsCtr;

    public void showFullEditor() => ShowFullScreen(fullEditor);
    public void showGiftEditor() => ShowFullScreen(giftEditor);

    /// <summary>
    /// Shows the rectangle at the top for location 0, otherwise at the bottom. The offsets are fractions of the screen size;
    /// <paramref name="width"/> and <paramref name="maxH"/> have no effect.
    /// </summary>
    public void showRect(int location, float width, int maxH, float dxCenter, float dyVertical)
    {
        adsEditor.ActiveSelf = true;
        rectEditor.Owner.ActiveSelf = true;
        var dotsPerInch = Screen.Dpi * 1.5f;
        rectEditor.SizeDelta = rectangleSize * dotsPerInch / 160;
        var edge = new Vector2(0.5f, location == 0 ? 1 : 0);
        rectEditor.Pivot = edge;
        rectEditor.AnchorMax = edge;
        rectEditor.AnchorMin = edge;
        rectEditor.AnchoredPosition = Canvas.Size * new Vector2(dxCenter, dyVertical);
    }

    public void hideRect() => rectEditor.Owner.ActiveSelf = false;

    void ShowFullScreen(SceneObject panel)
    {
        adsEditor.ActiveSelf = true;
        fullEditor.ActiveSelf = panel == fullEditor;
        giftEditor.ActiveSelf = panel == giftEditor;
    }
}
