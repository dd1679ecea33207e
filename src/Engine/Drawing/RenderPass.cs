namespace Engine;

/// <summary>
/// Draws a frame: the canvases below order 0, then what each camera sees by sorting layer, sorting order and position in the tree,
/// then the other canvases. Below a canvas everything is drawn in the order of the tree.
/// </summary>
static partial class RenderPass
{
    static RenderPass() => Statics.OnReset(Clear);

    /// <summary>
    /// Draws a frame to a target of some size; the matrix transforms the screen's pixels, y up, to those of the target, y down.
    /// </summary>
    public static void Draw(Painter painter, in Matrix3x2 toTarget, Vector2 targetSize)
    {
        DrawAround(painter, toTarget, targetSize);
        Stack.ArrangeChanged();
        var canvases = Canvas.InOrder;
        var next = 0;
        for (; next < canvases.Count && canvases[next].Order < 0; next++) DrawCanvas(canvases[next], painter, toTarget);
        Clip(painter, Screen.Area.Transform(toTarget));
        DrawWorld(painter, toTarget);
        painter.PopClip();
        for (; next < canvases.Count; next++) DrawCanvas(canvases[next], painter, toTarget);
        Clear();
    }

    /// <summary>Clips to the whole pixels of an area: in those that it covers only partly, whatever is below would show through.</summary>
    static void Clip(Painter painter, Box area)
    {
        const float tolerance = 0.01f;
        var left = MathF.Ceiling(area.X - tolerance);
        var bottom = MathF.Ceiling(area.Y - tolerance);
        painter.Matrix = Matrix3x2.Identity;
        painter.PushClip(new Box(left, bottom, MathF.Floor(area.Right + tolerance) - left, MathF.Floor(area.Top + tolerance) - bottom));
    }

    static void Clip(Painter painter, Mask mask, in Matrix3x2 transform)
    {
        var area = mask.Owner.Rect!.Local;
        painter.Matrix = transform;
        if (mask.Circle) painter.PushClipCircle(area.Center, MathF.Min(area.Width, area.Height) / 2);
        else painter.PushClip(area, mask.CornerRadius);
    }

    /// <summary>Returns a renderer's bounds after a transform; empty if they can't be computed.</summary>
    static Box BoundsOf(Renderer renderer, in Matrix3x2 transform)
    {
        try
        {
            return renderer.LocalBounds.Transform(transform);
        }
        catch (Exception e)
        {
            DisableFailed(renderer, e);
            return default;
        }
    }

    static void Draw(Renderer renderer, Painter painter, in Matrix3x2 transform, float alpha)
    {
        // A stretched sprite that is scaled to nothing has no finite corners, and would spoil the others in its run.
        if (renderer.Tint.A <= 0 || transform.GetDeterminant() == 0) return;
        painter.Start(transform, renderer.LastTransform == transform);
        renderer.LastTransform = transform;
        painter.Alpha = alpha;
        painter.Grey = renderer.Grey;
        try
        {
            renderer.Draw(painter);
        }
        catch (Exception e)
        {
            DisableFailed(renderer, e);
        }
    }

    static void DisableFailed(Renderer renderer, Exception e)
    {
        Log.Error($"can't draw {renderer}", e);
        renderer.IsOn = false;
    }
}
