namespace Engine;

public sealed partial class ScrollView
{
    const float FastEnoughToCatch = 150;

    bool isDragged;
    Vector2 grip, placeAtGrip;

    /// <summary>Stops under a new finger; returns true if it was moving fast, so that the touch isn't meant as a tap.</summary>
    internal bool Catch()
    {
        var wasFast = Velocity.Length() > FastEnoughToCatch;
        Velocity = glide = Vector2.Zero;
        return wasFast;
    }

    /// <summary>Scrolls by mouse wheel steps; returns false if it can't scroll any further.</summary>
    internal bool Turn(Vector2 steps)
    {
        if (Horizontal && !Vertical && steps.X == 0) steps = new Vector2(-steps.Y, 0);
        var way = Allowed(new Vector2(steps.X, -steps.Y) * WheelStep);
        if (Content?.Rect == null || Excess(way) == way) return false;
        Velocity = Vector2.Zero;
        glide += way;
        return true;
    }

    bool IDragChoice.Follows(Vector2 way) => Horizontal == Vertical || Horizontal == MathF.Abs(way.X) > MathF.Abs(way.Y);

    void IDrag.DragBegin(in PointerEvent e)
    {
        if (Content?.Rect is not { } rect) return;
        isDragged = true;
        grip = Owner.FromWorld(e.World - e.Delta);
        placeAtGrip = rect.AnchoredPosition;
    }

    void IDrag.Drag(in PointerEvent e)
    {
        if (!isDragged || Content?.Rect is not { } rect) return;
        var wanted = placeAtGrip + Allowed(Owner.FromWorld(e.World) - grip);
        var beyond = Excess(wanted - rect.AnchoredPosition);
        MoveTo(wanted - beyond + Resisted(beyond));
    }

    void IDrag.DragEnd(in PointerEvent e)
    {
        isDragged = false;
        if (Inertia) Follow();
        else Velocity = Vector2.Zero;
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>Resistance grows with the distance dragged past the end.</summary>
    Vector2 Resisted(Vector2 beyond)
    {
        var room = Owner.Rect!.Size;
        return new Vector2(Resisted(beyond.X, room.X), Resisted(beyond.Y, room.Y));
    }

    static float Resisted(float beyond, float room) =>
        room <= 0 ? 0 : MathF.Sign(beyond) * room * (1 - 1 / (MathF.Abs(beyond) * 0.55f / room + 1));
}
