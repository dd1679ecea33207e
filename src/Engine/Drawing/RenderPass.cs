namespace Engine;

/// <summary>
/// Draws a frame: the canvases below order 0, then what each camera sees by sorting layer, sorting order and place in the tree,
/// then the other canvases. Below a canvas everything is drawn in the order of the tree.
/// </summary>
static class RenderPass
{
    readonly record struct Item(Renderer Renderer, float Alpha, Mask? Mask);

    static readonly List<Camera> cameras = [];
    static Item[] items = new Item[256];
    static long[] keys = new long[256];
    static int count;

    static RenderPass() => Statics.OnReset(Forget);

    /// <summary>Draws the picture; the matrix leads from its pixels, y up, to those of the target, y down.</summary>
    public static void Draw(Painter painter, in Matrix3x2 toTarget)
    {
        Stack.ArrangeChanged();
        painter.Matrix = toTarget;
        painter.PushClip(Screen.Area);
        var canvases = Canvas.InOrder;
        var next = 0;
        for (; next < canvases.Count && canvases[next].Order < 0; next++) DrawCanvas(canvases[next], painter, toTarget);
        DrawWorld(painter, toTarget);
        for (; next < canvases.Count; next++) DrawCanvas(canvases[next], painter, toTarget);
        painter.PopClip();
        Forget();
    }

    static void DrawCanvas(Canvas canvas, Painter painter, in Matrix3x2 toTarget)
    {
        var matrix = Matrix3x2.CreateTranslation(Canvas.Size / 2) * Matrix3x2.CreateScale(Screen.Height / Canvas.Size.Y) * toTarget;
        DrawTree(canvas.Owner, canvas, painter, matrix, Screen.Area.Transform(toTarget), 1);
    }

    static void DrawTree(SceneObject item, Canvas canvas, Painter painter, in Matrix3x2 matrix, Box view, float alpha)
    {
        Mask? mask = null;
        var components = item.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn || components[i].IsDestroyed) continue;
            switch (components[i])
            {
                case Canvas other when other != canvas: return;
                case Group group: alpha *= group.Alpha; break;
                case Mask found: mask = found; break;
            }
        }
        if (alpha <= 0.002f) return;
        var place = item.WorldMatrix * matrix;
        if (mask != null && item.Rect is { } rect)
        {
            view = view.Overlap(rect.Local.Transform(place));
            if (view.Width <= 0 || view.Height <= 0) return;
            Clip(painter, mask, place);
        }
        else mask = null;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Renderer { IsOn: true, IsDestroyed: false } renderer && renderer.LocalBounds.Transform(place).Overlaps(view))
                Draw(renderer, painter, place, alpha);
        var children = item.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive)
                DrawTree(children[i], canvas, painter, matrix, view, alpha);
        if (mask != null) painter.PopClip();
    }

    static void Clip(Painter painter, Mask mask, in Matrix3x2 place)
    {
        var area = mask.Owner.Rect!.Local;
        painter.Matrix = place;
        if (mask.Circle) painter.PushClipCircle(area.Centre, MathF.Min(area.Width, area.Height) / 2);
        else painter.PushClip(area, mask.CornerRadius);
    }

    static void DrawWorld(Painter painter, in Matrix3x2 toTarget)
    {
        var roots = Scenes.RootList;
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].IsActive)
                Gather(roots[i], 1, null);
        Array.Sort(keys, items, 0, count);
        cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        var picture = new Box(0, 0, Screen.Width, Screen.Height);
        for (var c = 0; c < cameras.Count; c++)
        {
            var camera = cameras[c];
            painter.Matrix = toTarget;
            if (camera.Background.A > 0) painter.Fill(picture, camera.Background);
            var toPicture = camera.ToScreenMatrix;
            Mask? mask = null;
            for (var i = 0; i < count; i++)
            {
                var renderer = items[i].Renderer;
                if ((camera.Layers & 1u << renderer.Owner.Layer) == 0) continue;
                var place = renderer.Owner.WorldMatrix * toPicture;
                if (!renderer.LocalBounds.Transform(place).Overlaps(picture)) continue;
                if (items[i].Mask != mask)
                {
                    if (mask != null) painter.PopClip();
                    mask = items[i].Mask;
                    if (mask != null) Clip(painter, mask, mask.Owner.WorldMatrix * toPicture * toTarget);
                }
                Draw(renderer, painter, place * toTarget, items[i].Alpha);
            }
            if (mask != null) painter.PopClip();
        }
    }

    static void Gather(SceneObject item, float alpha, Mask? mask)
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
                Gather(children[i], alpha, mask);
    }

    static void Add(in Item item)
    {
        if (count == items.Length)
        {
            Array.Resize(ref items, 2 * count);
            Array.Resize(ref keys, 2 * count);
        }
        // Layer, order and place in the tree in one number: 16, 24 and 24 bits.
        keys[count] = (long)(short)item.Renderer.SortingLayer << 48 | (long)(item.Renderer.SortingOrder + 0x800000 & 0xFFFFFF) << 24 | (long)count;
        items[count++] = item;
    }

    static void Draw(Renderer renderer, Painter painter, in Matrix3x2 place, float alpha)
    {
        painter.Start(place, renderer.DrawnAt == place);
        renderer.DrawnAt = place;
        painter.Alpha = alpha;
        painter.Grey = renderer.Grey;
        try
        {
            renderer.Draw(painter);
        }
        catch (Exception e)
        {
            Log.Error($"{renderer} can't be drawn", e);
            renderer.IsOn = false;
        }
    }

    static void Forget()
    {
        Array.Clear(items, 0, count);
        count = 0;
        cameras.Clear();
    }
}
