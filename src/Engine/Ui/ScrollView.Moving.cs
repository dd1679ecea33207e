namespace Engine;

public sealed partial class ScrollView
{
    const float WheelStep = 160;

    /// <summary>Fraction of its speed that the content keeps after a second.</summary>
    const float DecelerationRate = 0.1f;

    /// <summary>How quickly the velocity follows the finger's speed, which is averaged over about a thirtieth of a second.</summary>
    const float FollowRate = 30;

    Vector2 wheelScroll, lastPosition, lastSizes;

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
            Velocity = wheelScroll = Vector2.Zero;
            var delta = OnScrollAxes(new Vector2(view.X, view.Y) - value * (content.Size - view.Size) - new Vector2(content.X, content.Y));
            MoveTo(Content!.Rect!.AnchoredPosition + delta - Overscroll(delta));
        }
    }

    /// <summary>Moves the content at once without interrupting a drag or glide, for rows that wrap around.</summary>
    public void Jump(Vector2 delta)
    {
        if (Content?.Rect is not { } rect) return;
        rect.AnchoredPosition += delta;
        positionAtGrab += delta;
        lastPosition += delta;
    }

    protected override void OnDisable()
    {
        isDragged = false;
        Velocity = wheelScroll = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        if (!Measure(out var content, out var view) || Time.UnscaledDelta <= 0) return;
        var rect = Content!.Rect!;
        var position = rect.AnchoredPosition;
        if (isDragged) Follow();
        else if (content.Size + view.Size != lastSizes) MoveTo(position - Overscroll(Vector2.Zero));
        else ApplyInertia(position);
        lastPosition = rect.AnchoredPosition;
        lastSizes = content.Size + view.Size;
    }

    void Follow()
    {
        if (Content?.Rect is not { } rect || Time.UnscaledDelta <= 0) return;
        var speed = (rect.AnchoredPosition - lastPosition) / Time.UnscaledDelta;
        // A finger that is lifted moved for only part of the frame, and seems too
        // slow; but a quick flick may take place entirely in that frame.
        if (isDragged || speed.Length() > Velocity.Length())
            Velocity = Vector2.Lerp(Velocity, speed, 1 - MathF.Exp(-FollowRate * Time.UnscaledDelta));
    }

    void ApplyInertia(Vector2 position)
    {
        var seconds = Time.UnscaledDelta;
        var scroll = wheelScroll * (1 - MathF.Exp(-18 * seconds));
        wheelScroll = wheelScroll.LengthSquared() < 1 ? Vector2.Zero : wheelScroll - scroll;
        var overscroll = Overscroll(Vector2.Zero);
        scroll -= Overscroll(scroll) - overscroll;

        Velocity = new Vector2(Decelerate(Velocity.X, overscroll.X), Decelerate(Velocity.Y, overscroll.Y));
        var springBack = overscroll.LengthSquared() < 0.25f ? overscroll : overscroll * (1 - MathF.Exp(-12 * seconds));
        MoveTo(position + Velocity * seconds + scroll - springBack);
    }

    static float Decelerate(float speed, float overscroll)
    {
        speed *= MathF.Pow(overscroll != 0 ? 1e-6f : DecelerationRate, Time.UnscaledDelta);
        return MathF.Abs(speed) < 8 ? 0 : speed;
    }

    void MoveTo(Vector2 position)
    {
        var rect = Content!.Rect!;
        if (position == rect.AnchoredPosition) return;
        rect.AnchoredPosition = position;
        Scrolled?.Invoke(ScrollPosition);
    }

    /// <summary>Returns how far the content would be past its ends after a move. Content that fits stays at the top left.</summary>
    Vector2 Overscroll(Vector2 move)
    {
        if (!Measure(out var content, out var view)) return Vector2.Zero;
        content = content with { X = content.X + move.X, Y = content.Y + move.Y };
        return OnScrollAxes(new Vector2(
            content.Width <= view.Width || content.X > view.X ? content.X - view.X : MathF.Min(content.Right - view.Right, 0),
            content.Height <= view.Height || content.Top < view.Top ? content.Top - view.Top : MathF.Max(content.Y - view.Y, 0)));
    }

    bool Measure(out Box content, out Box view)
    {
        content = view = default;
        if (!Content.Exists() || Content.Rect is not { } inner || Owner.Rect is not { } outer) return false;
        view = outer.Local;
        var local = inner.Local;
        var position = Content.LocalPosition;
        var scale = Content.LocalScale;
        content = new Box(position.X + local.X * scale.X, position.Y + local.Y * scale.Y, local.Width * scale.X, local.Height * scale.Y);
        return true;
    }
}
