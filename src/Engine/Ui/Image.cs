namespace Engine;

/// <summary>The direction in which an image is filled.</summary>
public enum FillMode { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise }

/// <summary>A sprite in an anchored rectangle: plain, stretched between its borders, or partly filled.</summary>
public class Image : Renderer
{
    static readonly ushort[] pie = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    public Sprite? Sprite { get; set; }

    /// <summary>Whether the sprite keeps its proportions inside the rectangle.</summary>
    public bool KeepProportions { get; set; }

    /// <summary>Whether a sprite with borders is stretched between them; otherwise it is drawn plain.</summary>
    public bool Stretch { get; set; } = true;

    /// <summary>Factor for the width of a stretched sprite's borders.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>Whether the centre between the borders is drawn.</summary>
    public bool ShowsCenter { get; set; } = true;

    /// <summary>Fraction of its width by which a plain sprite is scrolled to the right, wrapping around.</summary>
    public float Shift { get; set; }
    public FillMode Fill { get; set; }

    /// <summary>The visible fraction when <see cref="Fill"/> is set.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Whether a stretched sprite is clipped where the fill ends; otherwise it grows and keeps both its ends.</summary>
    public bool ClipsFill { get; set; }

    /// <summary>Whether pointers can hit it.</summary>
    public bool TakesPointers { get; set; } = true;

    public override Box LocalBounds => Owner.RectOrNull?.Local ?? default;

    /// <summary>Tint while its button can't be tapped, when the image is also greyed; otherwise null.</summary>
    internal Color? DisabledTint { get; set; }

    /// <summary>Returns whether a pointer at a world position inside the rectangle hits the image.</summary>
    protected internal virtual bool IsHitAt(Vector2 world) => true;

    public override void Draw(Painter painter)
    {
        var amount = Fill == FillMode.None ? 1 : Math.Clamp(FillAmount, 0, 1);
        if (amount < 0.001f) return;
        var area = KeepProportions && Sprite != null ? FitInside(LocalBounds, Sprite.Size) : LocalBounds;
        var tint = Tint * (DisabledTint ?? Color.White);
        if (DisabledTint != null) painter.Grey = 1;
        if (Fill == FillMode.Clockwise && amount < 1) DrawPie(painter, area, amount, tint);
        else if (Sprite == null) painter.Fill(FilledPart(area, amount), tint);
        else if (Stretch && !KeepProportions && !Sprite.Border.IsEmpty)
            DrawStretched(painter, Sprite, area, FilledPart(area, amount), tint);
        else if (amount < 1) painter.Part(Sprite, FilledPart(new Box(0, 0, 1, 1), amount), FilledPart(area, amount), tint);
        else if (Shift % 1 != 0) DrawShifted(painter, Sprite, area, tint);
        else painter.Sprite(Sprite, area, tint);
    }

    void DrawShifted(Painter painter, Sprite sprite, Box area, Color tint)
    {
        var fraction = Shift - MathF.Floor(Shift);
        var seam = area.Width * fraction;
        painter.Part(sprite, new Box(1 - fraction, 0, fraction, 1), area with { Width = seam }, tint);
        painter.Part(sprite, new Box(0, 0, 1 - fraction, 1), area with { X = area.X + seam, Width = area.Width - seam }, tint);
    }

    /// <summary>
    /// Draws a stretched sprite, such as a growing bar. Unless it is clipped, it keeps both its ends;
    /// while the filled part is shorter than these, the sprite slides in from the round end of the full area.
    /// </summary>
    void DrawStretched(Painter painter, Sprite sprite, Box full, Box filled, Color tint)
    {
        var scale = BorderScale / PixelsPerUnit;
        var ends = new Vector2(sprite.Border.Left + sprite.Border.Right, sprite.Border.Bottom + sprite.Border.Top) * scale;
        var shortest = new Vector2(MathF.Min(ends.X, full.Width), MathF.Min(ends.Y, full.Height));
        if (filled == full || (!ClipsFill && filled.Width >= shortest.X && filled.Height >= shortest.Y))
        {
            painter.Stretched(sprite, filled, tint, scale, ShowsCenter);
            return;
        }
        if (ClipsFill)
        {
            painter.PushClip(filled);
            painter.Stretched(sprite, full, tint, scale, ShowsCenter);
        }
        else
        {
            var size = Vector2.Max(filled.Size, shortest);
            var x = Fill == FillMode.RightToLeft ? filled.X : filled.Right - size.X;
            var y = Fill == FillMode.TopToBottom ? filled.Y : filled.Top - size.Y;
            painter.PushClip(full, MathF.Min(full.Width, full.Height) / 2);
            painter.Stretched(sprite, new Box(x, y, size.X, size.Y), tint, scale, ShowsCenter);
        }
        painter.PopClip();
    }

    Box FilledPart(Box area, float amount) => Fill switch
    {
        FillMode.LeftToRight => area with { Width = area.Width * amount },
        FillMode.RightToLeft => area with { X = area.Right - area.Width * amount, Width = area.Width * amount },
        FillMode.BottomToTop => area with { Height = area.Height * amount },
        FillMode.TopToBottom => area with { Y = area.Top - area.Height * amount, Height = area.Height * amount },
        _ => area,
    };

    static Box FitInside(Box area, Vector2 shape)
    {
        if (shape.X <= 0 || shape.Y <= 0) return area;
        return Box.Around(area.Center, shape * MathF.Min(area.Width / shape.X, area.Height / shape.Y));
    }

    void DrawPie(Painter painter, Box area, float amount, Color tint)
    {
        Span<Vector2> textureCoordinates = stackalloc Vector2[7];
        Span<Vector2> corners = stackalloc Vector2[7];
        textureCoordinates[0] = new Vector2(0.5f);
        textureCoordinates[1] = EdgeAt(0);
        var count = 2;
        for (var corner = 0.125f; corner < amount; corner += 0.25f) textureCoordinates[count++] = EdgeAt(corner);
        textureCoordinates[count++] = EdgeAt(amount);
        for (var i = 0; i < count; i++) corners[i] = new Vector2(area.X, area.Y) + textureCoordinates[i] * area.Size;
        painter.Triangles(Sprite, corners[..count], textureCoordinates[..count], pie.AsSpan(0, 3 * (count - 2)), tint);
    }

    /// <summary>Returns the point on the edge of a unit square at a fraction of a clockwise turn from the top.</summary>
    static Vector2 EdgeAt(float turn)
    {
        var (x, y) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(0.5f) + new Vector2(x, y) / (2 * MathF.Max(MathF.Abs(x), MathF.Abs(y)));
    }
}
