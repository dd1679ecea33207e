namespace Hub;

/// <summary>The common frame of the hub's popups, which scale in when opened and out when closed.</summary>
public static class HubPopups
{
    /// <summary>
    /// Adds a hidden popup and returns its window; children are positioned from the centre. The title is a text key.
    /// Without an action, the close button just closes the popup.
    /// Open and close the popup (the window's parent) with <see cref="OpenPopup"/> and <see cref="ClosePopup"/>.
    /// </summary>
    public static SceneObject HubPopup(this SceneObject popups, string name, string titleKey, float width, float height,
        Action? close = null, string frame = "popup-1", string ribbon = "ribbon-strawberry")
    {
        var popup = popups.UiFill(name);
        popup.ActiveSelf = false;
        var window = popup.Window(titleKey, width, height, close ?? (() => ClickAndClose(popup)), frame, ribbon);
        popup.Growing(0.25f).CloseEase = Ease.OutQuad;
        return window;
    }

    public static void OpenPopup(this SceneObject popup, float? seconds = null)
    {
        var root = popup.Get<PopupRoot>();
        root.Duration = seconds ?? root.Duration;
        root.Open();
    }

    public static void ClosePopup(this SceneObject popup, Action? closed = null) => popup.Get<PopupRoot>().Close(closed);

    static void ClickAndClose(SceneObject popup)
    {
        SoundManager.Instance.PlaySFX("Click");
        popup.ClosePopup();
    }
}
