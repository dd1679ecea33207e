/// <summary>Manages the merge game's screens and popups. It creates missing ones from templates named after their class.</summary>
public sealed class UIManager : Singleton<UIManager>
{
    const string PopupFolder = "UI/Popups";
    const string ScreenFolder = "UI/Screens";

    public required Canvas canvas;

    /// <summary>Parent of all screens.</summary>
    public required SceneObject screenHolder;

    /// <summary>Parent of all popups, above the screens.</summary>
    public required SceneObject popupHolder;

    /// <summary>Popups that are kept for reuse.</summary>
    List<PopupUI> listPopupCached = [];

    /// <summary>Popups that are open.</summary>
    List<PopupUI> listPopupExist = [];

    /// <summary>Screens that are kept for reuse.</summary>
    List<ScreenUI> listScreenCached = [];

    /// <summary>All screens, shown or not.</summary>
    List<ScreenUI> listScreenExist = [];

    public ScreenUI? CurrentScreen { get; set; }

    public void Initialize()
    {
        listPopupCached = popupHolder.GetAllBelow<PopupUI>(withInactive: true);
        listScreenCached = screenHolder.GetAllBelow<ScreenUI>(withInactive: true);
        foreach (var screen in listScreenCached)
        {
            screen.Initialize(this);
            screen.Owner.ActiveSelf = false;
        }
        foreach (var popup in listPopupCached) popup.Initialize(this);
        listPopupExist = [.. listPopupCached];
        listScreenExist = [.. listScreenCached];
        PopupUI.OnDestroyPopup += Remove;
        ScreenUI.OnDestroyScreen += Remove;
    }

    public Vector2 GetCanvasSize() => canvas.Owner.Rect.Size;

    /// <summary>Returns the anchored position that centres <paramref name="to"/> on <paramref name="from"/>.</summary>
    public static Vector2 SwitchToRectTransform(UiRect from, UiRect to) =>
        to.Owner.FromWorld(from.Owner.ToWorld(from.Local.Center)) + to.AnchoredPosition - to.Local.Center;

    /// <summary>Closes and destroys all popups and screens. The popups' callbacks run.</summary>
    public void ClearAll()
    {
        while (listPopupExist.Count > 0)
        {
            var popup = listPopupExist[0];
            popup.isCache = false;
            popup.Hide();
            listPopupExist.Remove(popup);
        }
        while (listScreenExist.Count > 0)
        {
            var screen = listScreenExist[0];
            screen.isCache = false;
            screen.Deactive();
            listScreenExist.Remove(screen);
        }
    }

    protected override void OnDestroy()
    {
        PopupUI.OnDestroyPopup -= Remove;
        ScreenUI.OnDestroyScreen -= Remove;
        base.OnDestroy();
    }

    /// <summary>Returns the first component of this type that isn't being destroyed, or null.</summary>
    static T? First<T>(IEnumerable<Component> all) where T : Component =>
        all.OfType<T>().FirstOrDefault(static c => !c.IsDestroyed && !c.Owner.IsDestroyed);

    static T Build<T>(string folder, SceneObject holder) where T : Component =>
        Templates.Create($"{folder}/{typeof(T).Name}", holder)!.Get<T>();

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

    /// <summary>Replaces the current screen.</summary>
    public T ShowScreen<T>() where T : ScreenUI
    {
        if (CurrentScreen.Exists()) CurrentScreen.Deactive();
        var screen = First<T>(listScreenCached) ?? CreateScreen<T>();
        CurrentScreen = screen;
        screen.Active();
        screen.Owner.MoveToFront();
        return screen;
    }

    /// <summary>Returns a screen without showing it, creating it if needed.</summary>
    public T GetScreen<T>() where T : ScreenUI => GetScreenActive<T>() ?? CreateScreen<T>();

    public T? GetScreenActive<T>() where T : ScreenUI => First<T>(listScreenExist);

    public T CreateScreen<T>() where T : ScreenUI
    {
        var screen = Build<T>(ScreenFolder, screenHolder);
        listScreenExist.Add(screen);
        if (screen.isCache) listScreenCached.Add(screen);
        screen.Initialize(this);
        return screen;
    }

    void Remove(ScreenUI screen)
    {
        listScreenCached.Remove(screen);
        listScreenExist.Remove(screen);
        screen.Owner.Destroy();
    }
}
