namespace Engine;

/// <summary>Decides which of two objects in the world is drawn on top.</summary>
static class DrawOrder
{
    public static bool IsAbove(SceneObject item, SceneObject other)
    {
        var renderer = RendererOf(item);
        var otherRenderer = RendererOf(other);
        var byLayer = (renderer?.SortingLayer ?? 0).CompareTo(otherRenderer?.SortingLayer ?? 0);
        if (byLayer != 0) return byLayer > 0;
        var byOrder = (renderer?.SortingOrder ?? 0).CompareTo(otherRenderer?.SortingOrder ?? 0);
        return byOrder != 0 ? byOrder > 0 : IsLaterInTree(item, other);
    }

    static Renderer? RendererOf(SceneObject item) => item.FindBelow<Renderer>() ?? item.FindAbove<Renderer>();

    static bool IsLaterInTree(SceneObject item, SceneObject other)
    {
        var depth = Depth(item);
        var otherDepth = Depth(other);
        var a = item;
        var b = other;
        for (var i = depth; i > otherDepth; i--) a = a.Parent!;
        for (var i = otherDepth; i > depth; i--) b = b.Parent!;
        if (a == b) return depth > otherDepth;
        while (a.Parent != b.Parent)
        {
            a = a.Parent!;
            b = b.Parent!;
        }
        return a.SiblingIndex > b.SiblingIndex;
    }

    static int Depth(SceneObject item) => item.Parent == null ? 0 : 1 + Depth(item.Parent);
}
