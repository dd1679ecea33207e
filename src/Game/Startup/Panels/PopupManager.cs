namespace GamePlugins;

/// <summary>Manages the popups: their canvas, the dimmed backdrop behind the topmost one, and those cached for reuse.</summary>
public sealed class PopupManager : Component
{
    public const string Template = "Popup/PopupManager";

    static PopupManager? mInstance;

    public required Camera camera;
    public required Canvas canvas;
    public required SceneObject parent;
    public required SceneObject transparent;

    /// <summary>Whether to show the backdrop.</summary>
    public bool usingDefaultTransparent = true;
    public PanelTemplates Templates = new();

    public Stack<BasePopup> popupStacks { get; } = [];
    public List<BasePopup> cachePopup { get; } = [];
    public List<BasePopup> ExistPopup { get; } = [];
    public int defaultSortingOrder { get; private set; }

    /// <summary>The manager, created on first use.</summary>
    public static PopupManager Instance => mInstance.Exists() ? mInstance : PanelTemplates.CreateManager<PopupManager>(Template);

    public static PopupManager? CheckInstance() => mInstance.OrNull();

    protected override void OnCreate()
    {
        if (mInstance.Exists())
        {
            Owner.Destroy();
            return;
        }
        mInstance = this;
        defaultSortingOrder = canvas.Order;
        camera.Owner.ActiveSelf = false;
        if (Camera.Main.Exists()) camera.HalfHeight = Camera.Main.HalfHeight;
        ExistPopup.AddRange(parent.GetAllBelow<BasePopup>(withInactive: true).Where(popup => popup.Owner.Parent == parent));
        Owner.KeepAcrossScenes();
    }

    protected override void OnDestroy()
    {
        if (mInstance == this) mInstance = null;
    }

    public static void ActiveCamera() => Instance.camera.Owner.ActiveSelf = true;
    public static void DisableCamera() => Instance.camera.Owner.ActiveSelf = false;

    /// <summary>Returns whether the topmost popup is exactly of this type.</summary>
    public bool CheckStack(Type type) => popupStacks.TryPeek(out var top) && top.GetType() == type;

    public void SetSortingOrder(int order) => canvas.Order = order;
    public void ResetOrder() => canvas.Order = defaultSortingOrder;

    /// <summary>Closes the topmost popup. Returns whether any popup is left, including one that is still closing.</summary>
    public bool SequenceHidePopup(Action? callback = null)
    {
        if (popupStacks.TryPeek(out var top)) top.Hide(callback);
        else transparent.ActiveSelf = false;
        return popupStacks.Count > 0;
    }

    /// <summary>Moves the backdrop right behind a popup that opens, or, when it closes, behind the one that is then on top.</summary>
    public void ChangeTransparentOrder(SceneObject popup, bool active)
    {
        var front = active ? popup : popupStacks.Select(p => p.Owner).FirstOrDefault(o => o != popup);
        transparent.ActiveSelf = front != null && usingDefaultTransparent;
        // A popup that hasn't appeared yet gets the backdrop when it does.
        if (front is not { IsActive: true }) return;
        transparent.MoveToFront();
        transparent.SiblingIndex = front.SiblingIndex;
    }

    public T? CheckExistPopup<T>() where T : BasePopup => PanelTemplates.ChildWith<T>(parent);
    public T? CheckInstancePopupPrebab<T>() where T : BasePopup => Templates.Create<T>(parent);
}
