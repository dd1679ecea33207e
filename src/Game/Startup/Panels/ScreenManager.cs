namespace GamePlugins;

/// <summary>Manages the full screens: their canvas, the current one, and those cached for reuse.</summary>
public sealed class ScreenManager : Component
{
    public const string Template = "Screen/ScreenManager";

    static ScreenManager? mInstance;

    public required Canvas canvas;
    public required SceneObject parent;
    public PanelTemplates Templates = new();

    public BaseScreen? currentScreen { get; set; }
    public Stack<BaseScreen> screenStacks { get; } = [];
    public List<BaseScreen> cacheScreen { get; } = [];
    public List<BaseScreen> ExistScreen { get; } = [];
    public int defaultSortingOrder { get; private set; }

    /// <summary>The manager, created on first use.</summary>
    public static ScreenManager Instance => mInstance.Exists() ? mInstance : PanelTemplates.CreateManager<ScreenManager>(Template);

    public static ScreenManager? CheckInstance() => mInstance.OrNull();

    protected override void OnCreate()
    {
        mInstance = this;
        defaultSortingOrder = canvas.Order;
        ExistScreen.AddRange(parent.GetAllBelow<BaseScreen>(withInactive: true).Where(screen => screen.Owner.Parent == parent));
        // Only the first visible screen stays open.
        foreach (var other in parent.Children.Where(child => child.ActiveSelf).Skip(1).ToList()) other.ActiveSelf = false;
        Owner.KeepAcrossScenes();
    }

    protected override void OnDestroy()
    {
        if (mInstance == this) mInstance = null;
    }

    /// <summary>Returns whether the topmost screen is exactly of this type.</summary>
    public bool CheckStack(Type type) => screenStacks.TryPeek(out var top) && top.GetType() == type;

    public void SetSortingOrder(int order) => canvas.Order = order;
    public void ResetOrder() => canvas.Order = defaultSortingOrder;

    /// <summary>Called when the first popup opens, to disable the screen below.</summary>
    public void showPopup() => currentScreen.OrNull()?.onDisableControl();

    public void hidePopup() => currentScreen.OrNull()?.onEnableControl();

    public T? CheckExistScreen<T>() where T : BaseScreen => PanelTemplates.ChildWith<T>(parent);
    public T? CheckInstanceScreenPrebab<T>() where T : BaseScreen => Templates.Create<T>(parent);
}
