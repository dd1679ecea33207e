/// <summary>The common frame of the hub's popups, which grow out of nothing when opened and shrink when closed.</summary>
public static class HubPopups
{
    /// <summary>
    /// Adds a hidden popup and returns its window; children are positioned from the centre. The title is a text key. Without an
    /// action, the close button just closes. Open and close the popup (the window's parent) with <see cref="OpenPopup"/> and <see cref="ClosePopup"/>.
    /// </summary>
    public static SceneObject HubPopup(this SceneObject popups, string name, string titleKey, float width, float height, Action? close = null,
        string frame = "popup-1", string ribbon = "ribbon-strawberry")
    {
        var popup = popups.UiFill(name);
        popup.ActiveSelf = false;
        var window = popup.Window(titleKey, width, height, close ?? (() => ClickAndClose(popup)), frame, ribbon);
        var entrance = popup.Get<PopupEntrance>()!;
        (entrance.StartScale, entrance.Seconds, entrance.LeaveEase, entrance.LeaveShare) = (0, 0.25f, Ease.OutQuad, 1);
        return window;
    }

    public static void OpenPopup(this SceneObject popup, float? seconds = null)
    {
        var entrance = popup.Get<PopupEntrance>()!;
        entrance.Seconds = seconds ?? entrance.Seconds;
        entrance.Open();
    }

    public static void ClosePopup(this SceneObject popup, Action? closed = null) => popup.Get<PopupEntrance>()!.Leave(closed);

    static void ClickAndClose(SceneObject popup)
    {
        SoundManager.Instance.PlaySFX("Click");
        popup.ClosePopup();
    }
}
