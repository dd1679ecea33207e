/// <summary>Holds the root canvases that determine the sorting order of the canvases and particles inside them.</summary>
public sealed class SortIdParticleManager : Singleton<SortIdParticleManager>
{
    public Canvas[] roots = [];

    /// <summary>Returns the order of the first root canvas that contains the object, or 0.</summary>
    public int GetSortingOrder(SceneObject node)
    {
        foreach (var root in roots)
        {
            if (node.IsWithin(root.Owner))
                return root.Order;
        }
        return 0;
    }
}
