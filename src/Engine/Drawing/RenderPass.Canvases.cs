namespace Engine;

static partial class RenderPass
{
    /// <summary>How far outlines and shadows extend beyond their object, as a fraction of the screen's height.</summary>
    const float FadeMargin = 0.02f;

    static void DrawCanvas(Canvas canvas, Painter painter, in Matrix3x2 toTarget)
    {
        var (matrix, area) = canvas.FillsWindow
            ? (Screen.WindowFilling, Box.Around(Vector2.Zero, Canvas.Size).Transform(Screen.WindowFilling))
            : (Matrix3x2.CreateTranslation(Canvas.Size / 2) * Matrix3x2.CreateScale(Screen.Height / Canvas.Size.Y) * toTarget,
            Screen.Area.Transform(toTarget));
        Clip(painter, area);
        DrawTree(canvas.Owner, canvas, painter, matrix, area, 1);
        painter.PopClip();
    }

    static void DrawTree(SceneObject item, Canvas canvas, Painter painter, in Matrix3x2 matrix, Box view, float alpha)
    {
        Mask? mask = null;
        Group? group = null;
        var components = item.ComponentList;
        for (var i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn || components[i].IsDestroyed) continue;
            switch (components[i])
            {
                case Canvas other when other != canvas: return;
                case Group found: group = found; break;
                case Mask found: mask = found; break;
            }
        }
        alpha *= group?.Alpha ?? 1;
        if (alpha <= 0.002f) return;
        var transform = item.WorldMatrix * matrix;
        if (mask != null && item.Rect is { } rect)
        {
            view = view.Overlap(rect.Local.Transform(transform));
            if (view.Width <= 0 || view.Height <= 0) return;
            Clip(painter, mask, transform);
        }
        else mask = null;
        var covered = default(Box);
        var fadesAsOne = group is { Alpha: < 1 } && HasOverlaps(item, canvas, matrix, ref covered);
        if (fadesAsOne)
        {
            painter.Matrix = Matrix3x2.Identity;
            painter.PushFade(covered.Grow(FadeMargin * Screen.Height).Overlap(view), alpha);
            alpha = 1;
        }
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Renderer { IsOn: true, IsDestroyed: false } renderer && BoundsOf(renderer, transform).Overlaps(view))
                Draw(renderer, painter, transform, alpha);
        var children = item.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsActive)
                DrawTree(children[i], canvas, painter, matrix, view, alpha);
        if (fadesAsOne) painter.PopFade();
        if (mask != null) painter.PopClip();
    }

    /// <summary>
    /// Returns whether renderers on an object or below it overlap, so that the lower ones would show through if each faded alone.
    /// </summary>
    static bool HasOverlaps(SceneObject item, Canvas canvas, in Matrix3x2 matrix, ref Box covered)
    {
        var found = false;
        var transform = item.WorldMatrix * matrix;
        foreach (var component in item.ComponentList)
        {
            if (!component.IsOn || component.IsDestroyed) continue;
            if (component is Canvas other && other != canvas) return false;
            if (component is not Renderer renderer || BoundsOf(renderer, transform) is not { Width: > 0, Height: > 0 } area) continue;
            found |= area.Overlaps(covered);
            covered = covered == default ? area : covered.Join(area);
        }
        foreach (var child in item.ChildList)
            if (child.IsActive)
                found |= HasOverlaps(child, canvas, matrix, ref covered);
        return found;
    }
}
