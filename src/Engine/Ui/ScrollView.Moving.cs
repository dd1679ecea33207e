namespace Engine;

public sealed partial class ScrollView
{
    const float WheelStep = 160;

    /// <summary>Share of its speed that the content keeps after a second.</summary>
    const float Slowing = 0.1f;

    /// <summary>How quickly it adopts the finger's speed, which is averaged over about a thirtieth of a second.</summary>
    const float Following = 30;

    Vector2 glide, lastPlace, lastRoom;

    /// <summary>Scroll position: (0, 0) shows the lower left end of the content, (1, 1) its upper right end.</summary>
    public Vector2 Share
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
            Velocity = glide = Vector2.Zero;
            var way = Allowed(new Vector2(view.X, view.Y) - value * (content.Size - view.Size) - new Vector2(content.X, content.Y));
            MoveTo(Content!.Rect!.AnchoredPosition + way - Excess(way));
        }
    }

    /// <summary>Moves the content at once without interrupting a drag or glide, for rows that wrap around.</summary>
    public void Jump(Vector2 way)
    {
        if (Content?.Rect is not { } rect) return;
        rect.AnchoredPosition += way;
        placeAtGrip += way;
        lastPlace += way;
    }

    protected override void OnDisable()
    {
        isDragged = false;
        Velocity = glide = Vector2.Zero;
    }

    protected override void OnLateFrame()
    {
        if (!Measure(out var content, out var view) || Time.UnscaledDelta <= 0) return;
        var rect = Content!.Rect!;
        var place = rect.AnchoredPosition;
        if (isDragged) Follow();
        else if (content.Size + view.Size != lastRoom) MoveTo(place - Excess(Vector2.Zero));
        else Swing(place);
        lastPlace = rect.AnchoredPosition;
        lastRoom = content.Size + view.Size;
    }

    void Follow()
    {
        if (Content?.Rect is not { } rect || Time.UnscaledDelta <= 0) return;
        var speed = (rect.AnchoredPosition - lastPlace) / Time.UnscaledDelta;
        // A finger that is lifted moved for only part of the frame, and seems too slow; but a quick flick may lie entirely in that frame.
        if (isDragged || speed.Length() > Velocity.Length()) Velocity = Vector2.Lerp(Velocity, speed, 1 - MathF.Exp(-Following * Time.UnscaledDelta));
    }

    void Swing(Vector2 place)
    {
        var seconds = Time.UnscaledDelta;
        var gliding = glide * (1 - MathF.Exp(-18 * seconds));
        glide = glide.LengthSquared() < 1 ? Vector2.Zero : glide - gliding;
        var beyond = Excess(Vector2.Zero);
        gliding -= Excess(gliding) - beyond;

        Velocity = new Vector2(Slowed(Velocity.X, beyond.X), Slowed(Velocity.Y, beyond.Y));
        var back = beyond.LengthSquared() < 0.25f ? beyond : beyond * (1 - MathF.Exp(-12 * seconds));
        MoveTo(place + Velocity * seconds + gliding - back);
    }

    static float Slowed(float speed, float beyond)
    {
        speed *= MathF.Pow(beyond != 0 ? 1e-6f : Slowing, Time.UnscaledDelta);
        return MathF.Abs(speed) < 8 ? 0 : speed;
    }

    void MoveTo(Vector2 place)
    {
        var rect = Content!.Rect!;
        if (place == rect.AnchoredPosition) return;
        rect.AnchoredPosition = place;
        Scrolled?.Invoke(Share);
    }

    /// <summary>Returns how far the content would be past its ends after a move. Content that fits stays at the top left.</summary>
    Vector2 Excess(Vector2 move)
    {
        if (!Measure(out var content, out var view)) return Vector2.Zero;
        content = content with { X = content.X + move.X, Y = content.Y + move.Y };
        return Allowed(new Vector2(
            content.Width <= view.Width || content.X > view.X ? content.X - view.X : MathF.Min(content.Right - view.Right, 0),
            content.Height <= view.Height || content.Top < view.Top ? content.Top - view.Top : MathF.Max(content.Y - view.Y, 0)));
    }

    bool Measure(out Box content, out Box view)
    {
        content = view = default;
        if (!Content.Exists() || Content.Rect is not { } inner || Owner.Rect is not { } outer) return false;
        view = outer.Local;
        var own = inner.Local;
        var (place, scale) = (Content.LocalPosition, Content.LocalScale);
        content = new Box(place.X + own.X * scale.X, place.Y + own.Y * scale.Y, own.Width * scale.X, own.Height * scale.Y);
        return true;
    }
}
