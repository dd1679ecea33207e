/// <summary>Keeps a canvas above the root canvas that it was put below. Nothing in the game uses this.</summary>
public class ControlSortIdCanvas : Component
{
    /// <summary>That of the own object unless set.</summary>
    public Canvas? canvas;

    int defaultOrderInLayer;
    int idxRoot;

    protected override void OnCreate()
    {
        canvas ??= Get<Canvas>();
        defaultOrderInLayer = canvas?.Order ?? 0;
    }

    protected override void OnEnable()
    {
        if (canvas == null || !SortIdParticleManager.Instance.Exists()) return;
        var root = SortIdParticleManager.Instance.GetSortingOrder(canvas.Owner);
        if (root == idxRoot) return;
        idxRoot = root;
        canvas.Order = root + defaultOrderInLayer;
    }
}
