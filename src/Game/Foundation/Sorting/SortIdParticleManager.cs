/// <summary>Knows the root canvases below which canvases and particles are sorted.</summary>
public class SortIdParticleManager : Singleton<SortIdParticleManager>
{
    public Canvas[] roots = [];

    /// <summary>The order of the first root at or above an object, else 0.</summary>
    public int GetSortingOrder(SceneObject node)
    {
        foreach (var root in roots)
            if (node.IsWithin(root.Owner))
                return root.Order;
        return 0;
    }
}
