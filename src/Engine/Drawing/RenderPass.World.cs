namespace Engine;

static partial class RenderPass
{
    readonly record struct Item(Renderer Renderer, float Alpha, Mask? Mask);

    static readonly List<Camera> cameras = [];
    static Item[] items = new Item[256];
    static long[] keys = new long[256];
    static int count;

    static void DrawWorld(Painter painter, in Matrix3x2 toTarget)
    {
        var roots = Scenes.RootList;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive)
                Collect(roots[i], 1, null);
        Array.Sort(keys, items, 0, count);
        cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        var screen = new Box(0, 0, Screen.Width, Screen.Height);
        for (var c = 0; c < cameras.Count; c++)
        {
            var camera = cameras[c];
            painter.Matrix = toTarget;
            if (camera.Background.A > 0) painter.Fill(screen, camera.Background);
            var toScreen = camera.ToScreenMatrix;
            Mask? mask = null;
            for (var i = 0; i < count; i++)
            {
                var renderer = items[i].Renderer;
                if ((camera.Layers & 1u << renderer.Owner.Layer) == 0) continue;
                var transform = renderer.Owner.RenderMatrix * toScreen;
                if (!BoundsOf(renderer, transform).Overlaps(screen)) continue;
                if (items[i].Mask != mask)
                {
                    if (mask != null) painter.PopClip();
                    mask = items[i].Mask;
                    if (mask != null) Clip(painter, mask, mask.Owner.RenderMatrix * toScreen * toTarget);
                }
                Draw(renderer, painter, transform * toTarget, items[i].Alpha);
            }
            if (mask != null) painter.PopClip();
        }
    }

    static void Collect(SceneObject item, float alpha, Mask? mask)
    {
        var components = item.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn || components[i].IsDestroyed) continue;
            switch (components[i])
            {
                case Canvas: return;
                case Group group: alpha *= group.Alpha; break;
                case Camera camera: cameras.Add(camera); break;
                case Mask found when item.Rect != null: mask = found; break;
                case Renderer renderer: Add(new Item(renderer, alpha, mask)); break;
            }
        }
        var children = item.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive)
                Collect(children[i], alpha, mask);
    }

    static void Add(in Item item)
    {
        if (count == items.Length)
        {
            Array.Resize(ref items, 2 * count);
            Array.Resize(ref keys, 2 * count);
        }
        // Layer, order and position in the tree in one number: 16, 24 and 24 bits.
        keys[count] = (long)(short)item.Renderer.SortingLayer << 48 | (long)(item.Renderer.SortingOrder + 0x800000 & 0xFFFFFF) << 24
            | (long)count;
        items[count++] = item;
    }

    static void Clear()
    {
        Array.Clear(items, 0, count);
        count = 0;
        cameras.Clear();
    }
}
