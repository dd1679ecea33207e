/// <summary>Sorts a canvas relative to the root canvas that contains it. Nothing in the game uses this.</summary>
public sealed class ControlSortIdCanvas : Component
{
    /// <summary>Defaults to the canvas of the component's own object.</summary>
    public Canvas? canvas;

    int defaultOrderInLayer;
    int idxRoot;

    protected override void OnCreate()
    {
        canvas ??= GetOrNull<Canvas>();
        defaultOrderInLayer = canvas?.Order ?? 0;
    }

    protected override void OnEnable()
    {
        if (canvas == null || SortIdParticleManager.Instance == null) return;
        var root = SortIdParticleManager.Instance.GetSortingOrder(canvas.Owner);
        if (root == idxRoot) return;
        idxRoot = root;
        canvas.Order = root + defaultOrderInLayer;
    }
}
