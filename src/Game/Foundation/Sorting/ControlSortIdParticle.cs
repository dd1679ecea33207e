/// <summary>Sorts particle effects relative to the root canvas that contains them. Nothing in the game uses this.</summary>
public sealed class ControlSortIdParticle : Component
{
    public Particles[] fx = [];

    int[] defaultOrderInLayer = [];
    int idxRoot;

    protected override void OnCreate() => defaultOrderInLayer = [.. fx.Select(static f => f.SortingOrder)];

    protected override void OnEnable()
    {
        if (fx.Length == 0 || SortIdParticleManager.Instance == null) return;
        var root = SortIdParticleManager.Instance.GetSortingOrder(Owner);
        if (root == idxRoot) return;
        idxRoot = root;
        for (var i = 0; i < fx.Length; i++) fx[i].SortingOrder = defaultOrderInLayer[i] + root;
    }
}
