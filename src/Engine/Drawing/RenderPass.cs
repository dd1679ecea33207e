namespace Engine;

/// <summary>
/// Draws a frame: the canvases below order 0, then what each camera sees by sorting layer, sorting order and place in the tree,
/// then the other canvases. Below a canvas everything is drawn in the order of the tree.
/// </summary>
static partial class RenderPass
{
    static RenderPass() => Statics.OnReset(Forget);

    /// <summary>Draws a frame to a target of some size; the matrix transforms the picture's pixels, y up, to those of the target, y down.</summary>
    public static void Draw(Painter painter, in Matrix3x2 toTarget, Vector2 target)
    {
        DrawAround(painter, toTarget, target);
        Stack.ArrangeChanged();
        var canvases = Canvas.InOrder;
        var next = 0;
        for (; next < canvases.Count && canvases[next].Order < 0; next++) DrawCanvas(canvases[next], painter, toTarget);
        Clip(painter, Screen.Area.Transform(toTarget));
        DrawWorld(painter, toTarget);
        painter.PopClip();
        for (; next < canvases.Count; next++) DrawCanvas(canvases[next], painter, toTarget);
        Forget();
    }

    /// <summary>Clips to the whole pixels of an area: in those that it covers only partly, whatever is below would show through.</summary>
    static void Clip(Painter painter, Box area)
    {
        const float tolerance = 0.01f;
        var (left, bottom) = (MathF.Ceiling(area.X - tolerance), MathF.Ceiling(area.Y - tolerance));
        painter.Matrix = Matrix3x2.Identity;
        painter.PushClip(new Box(left, bottom, MathF.Floor(area.Right + tolerance) - left, MathF.Floor(area.Top + tolerance) - bottom));
    }

    static void Clip(Painter painter, Mask mask, in Matrix3x2 place)
    {
        var area = mask.Owner.Rect!.Local;
        painter.Matrix = place;
        if (mask.Circle) painter.PushClipCircle(area.Centre, MathF.Min(area.Width, area.Height) / 2);
        else painter.PushClip(area, mask.CornerRadius);
    }

    /// <summary>Returns the part of the target that a renderer covers; empty if it fails to tell.</summary>
    static Box AreaOf(Renderer renderer, in Matrix3x2 place)
    {
        try
        {
            return renderer.LocalBounds.Transform(place);
        }
        catch (Exception e)
        {
            GiveUp(renderer, e);
            return default;
        }
    }

    static void Draw(Renderer renderer, Painter painter, in Matrix3x2 place, float alpha)
    {
        // A stretched picture that is scaled to nothing has no finite corners, and would spoil the others in its run.
        if (renderer.Tint.A <= 0 || place.GetDeterminant() == 0) return;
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
            GiveUp(renderer, e);
        }
    }

    static void GiveUp(Renderer renderer, Exception e)
    {
        Log.Error($"{renderer} can't be drawn", e);
        renderer.IsOn = false;
    }
}
