namespace Engine;

/// <summary>
/// Scrolls its content by finger or wheel, with inertia and elastic ends. Add a <see cref="Mask"/> to hide what is outside it.
/// </summary>
public sealed class ScrollView : Component, IDrag, IDragChoice
{
    /// <summary>Speed, in reference pixels a second, above which a touch only stops the content.</summary>
    const float MinCatchSpeed = 150;

    /// <summary>Distance that one step of the wheel scrolls, in reference pixels.</summary>
    const float WheelStep = 160;

    /// <summary>How quickly the content covers the distance that the wheel requests.</summary>
    const float WheelRate = 18;

    /// <summary>How quickly content that was pulled too far springs back.</summary>
    const float SpringRate = 12;

    /// <summary>Fraction of its speed that the content keeps after a second.</summary>
    const float DecelerationRate = 0.1f;

    /// <summary>Fraction of its speed that the content keeps after a second past its end.</summary>
    const float OverscrollDecelerationRate = 1e-6f;

    /// <summary>Speed, in reference pixels a second, below which the content stops.</summary>
    const float MinSpeed = 8;

    /// <summary>Fraction of the finger's movement that the content follows just past its end.</summary>
    const float Elasticity = 0.55f;

    /// <summary>How quickly the velocity follows the finger's speed, which is averaged over about a thirtieth of a second.</summary>
    const float FollowRate = 30;

    bool isDragged;
    Vector2 grabPoint, positionAtGrab;

    /// <summary>Distance still to be scrolled by the wheel.</summary>
    Vector2 wheelScroll;
    Vector2 lastPosition;

    /// <summary>Sum of the sizes of content and view in the last frame.</summary>
    Vector2 lastSizes;

    public SceneObject? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool Inertia { get; set; } = true;

    /// <summary>Velocity of the content, in reference pixels a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Called with the new <see cref="ScrollPosition"/> whenever the content moves, except by <see cref="Jump"/>.</summary>
    public Action<Vector2>? Scrolled { get; set; }

    /// <summary>Scroll position: (0, 0) shows the lower left end of the content, (1, 1) its upper right end.</summary>
    public Vector2 ScrollPosition
    {
        get
        {
            if (!Measure(out var content, out var view)) return Vector2.Zero;
            var spare = content.Size - view.Size;
            return new Vector2(spare.X > 0 ? (view.X - content.X) / spare.X : 0, spare.Y > 0 ? (view.Y - content.Y) / spare.Y : 1);
        }
        set
        {
            Stack.ArrangeChanged();
            if (!Measure(out var content, out var view)) return;
            StopGliding();
            var delta = OnScrollAxes(new Vector2(view.X, view.Y) - value * (content.Size - view.Size) - new Vector2(content.X, content.Y));
            MoveTo(Content!.Rect.AnchoredPosition + delta - Overscroll(delta));
        }
    }

    /// <summary>
    /// Stops the content when a finger touches it. Returns true if it was moving fast: the touch then isn't meant as a tap.
    /// </summary>
    internal bool Catch()
    {
        var wasFast = Velocity.Length() > MinCatchSpeed;
        StopGliding();
        return wasFast;
    }

    void StopGliding()
    {
        Velocity = Vector2.Zero;
        wheelScroll = Vector2.Zero;
    }

    /// <summary>Scrolls by mouse wheel steps; returns false if it can't scroll any further.</summary>
    internal bool ScrollByWheel(Vector2 steps)
    {
        if (Horizontal && !Vertical && steps.X == 0) steps = new Vector2(-steps.Y, 0);
        var delta = OnScrollAxes(new Vector2(steps.X, -steps.Y) * WheelStep);
        if (Content?.RectOrNull == null || Overscroll(delta) == delta) return false;
        Velocity = Vector2.Zero;
        wheelScroll += delta;
        return true;
    }

    bool IDragChoice.Accepts(Vector2 direction)
    {
        var isHorizontal = MathF.Abs(direction.X) > MathF.Abs(direction.Y);
        return Horizontal == Vertical || Horizontal == isHorizontal;
    }

    void IDrag.DragBegin(in PointerEvent e)
    {
        if (Content?.RectOrNull is not { } rect) return;
        isDragged = true;
        grabPoint = Owner.FromWorld(e.World - e.Delta);
        positionAtGrab = rect.AnchoredPosition;
    }

    void IDrag.Drag(in PointerEvent e)
    {
        if (!isDragged || Content?.RectOrNull is not { } rect) return;
        var target = positionAtGrab + OnScrollAxes(Owner.FromWorld(e.World) - grabPoint);
        var overscroll = Overscroll(target - rect.AnchoredPosition);
        MoveTo(target - overscroll + WithResistance(overscroll));
    }

    void IDrag.DragEnd(in PointerEvent e)
    {
        isDragged = false;
        if (Inertia) MeasureVelocity();
        else Velocity = Vector2.Zero;
    }

    Vector2 OnScrollAxes(Vector2 delta) => new(Horizontal ? delta.X : 0, Vertical ? delta.Y : 0);

    /// <summary>Reduces an overscroll by a resistance that grows with the distance past the end.</summary>
    Vector2 WithResistance(Vector2 overscroll)
    {
        var viewSize = Owner.Rect.Size;
        return new Vector2(WithResistance(overscroll.X, viewSize.X), WithResistance(overscroll.Y, viewSize.Y));
    }

    static float WithResistance(float overscroll, float viewSize) =>
        viewSize <= 0 ? 0 : MathF.Sign(overscroll) * viewSize * (1 - 1 / (MathF.Abs(overscroll) * Elasticity / viewSize + 1));

    /// <summary>Moves the content at once without interrupting a drag or glide, for rows that wrap around.</summary>
    public void Jump(Vector2 delta)
    {
        if (Content?.RectOrNull is not { } rect) return;
        rect.AnchoredPosition += delta;
        positionAtGrab += delta;
        lastPosition += delta;
    }

    protected override void OnDisable()
    {
        isDragged = false;
        StopGliding();
    }

    protected override void OnLateFrame()
    {
        if (!Measure(out var content, out var view) || Time.UnscaledDelta <= 0) return;
        var rect = Content!.Rect;
        var position = rect.AnchoredPosition;
        if (isDragged) MeasureVelocity();
        else if (content.Size + view.Size != lastSizes) MoveTo(position - Overscroll(Vector2.Zero));
        else ApplyInertia(position);
        lastPosition = rect.AnchoredPosition;
        lastSizes = content.Size + view.Size;
    }

    /// <summary>Updates the velocity from the distance that the content was dragged in this frame.</summary>
    void MeasureVelocity()
    {
        if (Content?.RectOrNull is not { } rect || Time.UnscaledDelta <= 0) return;
        var speed = (rect.AnchoredPosition - lastPosition) / Time.UnscaledDelta;
        // A finger that is lifted moved for only part of the frame, and seems too slow;
        // but a quick flick may take place entirely in that frame.
        if (isDragged || speed.Length() > Velocity.Length())
            Velocity = Vector2.Lerp(Velocity, speed, 1 - MathF.Exp(-FollowRate * Time.UnscaledDelta));
    }

    void ApplyInertia(Vector2 position)
    {
        var seconds = Time.UnscaledDelta;
        var scroll = wheelScroll * (1 - MathF.Exp(-WheelRate * seconds));
        wheelScroll = wheelScroll.LengthSquared() < 1 ? Vector2.Zero : wheelScroll - scroll;
        var overscroll = Overscroll(Vector2.Zero);
        scroll -= Overscroll(scroll) - overscroll;

        Velocity = new Vector2(Decelerate(Velocity.X, overscroll.X), Decelerate(Velocity.Y, overscroll.Y));
        var springBack = overscroll.LengthSquared() < 0.25f ? overscroll : overscroll * (1 - MathF.Exp(-SpringRate * seconds));
        MoveTo(position + Velocity * seconds + scroll - springBack);
    }

    static float Decelerate(float speed, float overscroll)
    {
        speed *= MathF.Pow(overscroll != 0 ? OverscrollDecelerationRate : DecelerationRate, Time.UnscaledDelta);
        return MathF.Abs(speed) < MinSpeed ? 0 : speed;
    }

    void MoveTo(Vector2 position)
    {
        var rect = Content!.Rect;
        if (position == rect.AnchoredPosition) return;
        rect.AnchoredPosition = position;
        Scrolled?.Invoke(ScrollPosition);
    }

    /// <summary>Returns how far the content would be past its ends after a move. Content that fits stays at the top left.</summary>
    Vector2 Overscroll(Vector2 move)
    {
        if (!Measure(out var content, out var view)) return Vector2.Zero;
        content = content with { X = content.X + move.X, Y = content.Y + move.Y };
        var isPastLeft = content.Width <= view.Width || content.X > view.X;
        var isPastTop = content.Height <= view.Height || content.Top < view.Top;
        return OnScrollAxes(new Vector2(
            isPastLeft ? content.X - view.X : MathF.Min(content.Right - view.Right, 0),
            isPastTop ? content.Top - view.Top : MathF.Max(content.Y - view.Y, 0)));
    }

    bool Measure(out Box content, out Box view)
    {
        content = default;
        view = default;
        if (!Content.Exists() || Content.RectOrNull is not { } inner || Owner.RectOrNull is not { } outer) return false;
        view = outer.Local;
        var local = inner.Local;
        var position = Content.LocalPosition;
        var scale = Content.LocalScale;
        content = new Box(position.X + local.X * scale.X, position.Y + local.Y * scale.Y, local.Width * scale.X, local.Height * scale.Y);
        return true;
    }
}
