/// <summary>Manages the merge game's screens and popups. It creates missing ones from templates named after their class.</summary>
public partial class UIManager : Singleton<UIManager>
{
    public required Canvas canvas;

    /// <summary>Parents of all screens, and of all popups above them.</summary>
    public required SceneObject screenHolder, popupHolder;

    public virtual void Initialize()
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

    public Vector2 GetCanvasSize() => canvas.Owner.Rect!.Size;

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
}
