namespace Engine;

public sealed partial class ScrollView
{
    const float MinCatchSpeed = 150;

    bool isDragged;
    Vector2 grabPoint, positionAtGrab;

    /// <summary>
    /// Stops the content when a finger touches it. Returns true if it was moving fast: the touch then isn't meant as a tap.
    /// </summary>
    internal bool Catch()
    {
        var wasFast = Velocity.Length() > MinCatchSpeed;
        Velocity = wheelScroll = Vector2.Zero;
        return wasFast;
    }

    /// <summary>Scrolls by mouse wheel steps; returns false if it can't scroll any further.</summary>
    internal bool ScrollByWheel(Vector2 steps)
    {
        if (Horizontal && !Vertical && steps.X == 0) steps = new Vector2(-steps.Y, 0);
        var delta = OnScrollAxes(new Vector2(steps.X, -steps.Y) * WheelStep);
        if (Content?.Rect == null || Overscroll(delta) == delta) return false;
        Velocity = Vector2.Zero;
        wheelScroll += delta;
        return true;
    }

    bool IDragChoice.Accepts(Vector2 direction) => Horizontal == Vertical || Horizontal == MathF.Abs(direction.X) > MathF.Abs(direction.Y);

    void IDrag.DragBegin(in PointerEvent e)
    {
        if (Content?.Rect is not { } rect) return;
        isDragged = true;
        grabPoint = Owner.FromWorld(e.World - e.Delta);
        positionAtGrab = rect.AnchoredPosition;
    }

    void IDrag.Drag(in PointerEvent e)
    {
        if (!isDragged || Content?.Rect is not { } rect) return;
        var target = positionAtGrab + OnScrollAxes(Owner.FromWorld(e.World) - grabPoint);
        var overscroll = Overscroll(target - rect.AnchoredPosition);
        MoveTo(target - overscroll + WithResistance(overscroll));
    }

    void IDrag.DragEnd(in PointerEvent e)
    {
        isDragged = false;
        if (Inertia) Follow();
        else Velocity = Vector2.Zero;
    }

    Vector2 OnScrollAxes(Vector2 delta) => new(Horizontal ? delta.X : 0, Vertical ? delta.Y : 0);

    /// <summary>Reduces an overscroll by a resistance that grows with the distance past the end.</summary>
    Vector2 WithResistance(Vector2 overscroll)
    {
        var viewSize = Owner.Rect!.Size;
        return new Vector2(WithResistance(overscroll.X, viewSize.X), WithResistance(overscroll.Y, viewSize.Y));
    }

    static float WithResistance(float overscroll, float viewSize) =>
        viewSize <= 0 ? 0 : MathF.Sign(overscroll) * viewSize * (1 - 1 / (MathF.Abs(overscroll) * 0.55f / viewSize + 1));
}
