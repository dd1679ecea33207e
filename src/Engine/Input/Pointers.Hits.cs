namespace Engine;

public static partial class Pointers
{
    /// <summary>The object that a pointer hits, and the canvas or camera through which it was hit.</summary>
    readonly record struct Hit(SceneObject? Object, Canvas? Canvas, Camera? Camera)
    {
        public Vector2 ToWorld(Vector2 screen) =>
            Canvas.Exists() || !Camera.Exists() ? Canvas.FromScreen(screen) : Camera.ToWorld(screen);
    }

    static Hit HitAt(Vector2 screen)
    {
        var position = Canvas.FromScreen(screen);
        var canvases = Canvas.InOrder;
        var next = canvases.Count - 1;
        for (; next >= 0 && canvases[next].Order >= 0; next--)
            if (HitOn(canvases[next], position) is { } front)
                return new Hit(front, canvases[next], null);
        if (InWorld(screen) is { } inWorld) return inWorld;
        for (; next >= 0; next--)
            if (HitOn(canvases[next], position) is { } back)
                return new Hit(back, canvases[next], null);
        return new Hit(null, null, Camera.Main);
    }

    static SceneObject? HitOn(Canvas canvas, Vector2 position) =>
        canvas.TakesPointers && !MainLoop.IsPaused(canvas.Owner) ? Topmost(canvas.Owner, canvas, position) : null;

    static Hit? InWorld(Vector2 screen)
    {
        if (Camera.Main is not { } camera || Physics.At(camera.ToWorld(screen), camera.Layers) is not { } collider
            || MainLoop.IsPaused(collider.Owner)) return null;
        return new Hit(collider.Owner, null, camera);
    }

    static SceneObject? Topmost(SceneObject item, Canvas canvas, Vector2 position)
    {
        if (!item.ActiveSelf) return null;
        var listens = false;
        var hasGraphic = false;
        var isHit = false;
        foreach (var component in item.ComponentList)
        {
            if (!component.IsOn || component.IsDestroyed) continue;
            switch (component)
            {
                case Canvas other when other != canvas: return null;
                case Group { TakesPointers: false }: return null;
                case Mask mask when !mask.Shows(position): return null;
                case Image image: hasGraphic = true; isHit |= image.TakesPointers && image.IsHitAt(position); break;
                case Label label: hasGraphic = true; isHit |= label.TakesPointers; break;
                case IPointerDown or IPointerClick or IDrag: listens = true; break;
            }
        }
        for (var i = item.ChildList.Count - 1; i >= 0; i--)
            if (Topmost(item.ChildList[i], canvas, position) is { } hit)
                return hit;
        return (isHit || listens && !hasGraphic) && item.Rect?.Contains(position) == true ? item : null;
    }
}
