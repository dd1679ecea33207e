public partial class UIManager
{
    const string PopupFolder = "UI/Popups";

    /// <summary>Popups kept for reuse, and popups that are open.</summary>
    List<PopupUI> listPopupCached = [], listPopupExist = [];

    public bool HasPopupShowing() => listPopupExist.Exists(static p => p.isShowing);

    /// <summary>Shows a popup above all others. The callback runs when it closes.</summary>
    public T ShowPopup<T>(Action? onClose = null) where T : PopupUI
    {
        var popup = First<T>(listPopupCached) ?? CreatePopup<T>();
        if (!listPopupExist.Contains(popup)) listPopupExist.Add(popup);
        popup.Show(onClose);
        popup.Owner.MoveToFront();
        return popup;
    }

    /// <summary>Returns a popup without showing it, creating it if needed.</summary>
    public T GetPopup<T>() where T : PopupUI => GetPopupActive<T>() ?? CreatePopup<T>();

    public T? GetPopupActive<T>() where T : PopupUI => First<T>(listPopupCached);

    public T CreatePopup<T>() where T : PopupUI
    {
        var popup = Build<T>(PopupFolder, popupHolder);
        if (popup.isCache) listPopupCached.Add(popup);
        popup.Initialize(this);
        return popup;
    }

    public void HideAllPopup()
    {
        while (listPopupExist.Count > 0) listPopupExist[0].Hide();
    }

    public void RemovePopupActive(PopupUI popup) => listPopupExist.Remove(popup);

    void Remove(PopupUI popup)
    {
        listPopupCached.Remove(popup);
        popup.Owner.Destroy();
    }
}
