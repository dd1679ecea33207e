namespace Engine;

/// <summary>
/// A text, in an anchored rectangle or in the world. Letters are sized in pixels (see <see cref="Renderer.PixelsPerUnit"/>).
/// </summary>
public sealed class Label : Renderer
{
    TextBlock? block;
    (string Text, TextStyle Style, bool Wrap, bool BestFit, float SmallestSize, Vector2 MaxSize) blockKey;

    /// <summary>The text to show; never null, even if a table has none.</summary>
    public string Text { get; set => field = value ?? ""; } = "";
    public TextStyle Style { get; set; } = new();
    public bool Wrap { get; set; }

    /// <summary>Whether the letters shrink, down to <see cref="SmallestSize"/>, until the text fits its rectangle.</summary>
    public bool BestFit { get; set; }
    public float SmallestSize { get; set; } = 14;

    /// <summary>Vertical position of the text in its rectangle: 0 is at the top, 0.5 in the middle, 1 at the bottom.</summary>
    public float Vertical { get; set; } = 0.5f;
    public bool TakesPointers { get; set; }

    /// <summary>Tint while its button can't be tapped, when the text is also greyed; otherwise null.</summary>
    internal Color? DisabledTint { get; set; }

    public override Box LocalBounds => (Wrap || BestFit) && Owner.RectOrNull is { } rect ? rect.Local : AreaOf(Block.Size / PixelsPerUnit);
    Color DrawnTint => Tint * (DisabledTint ?? Color.White);

    TextBlock Block
    {
        get
        {
            var rectSize = (Owner.RectOrNull?.Size ?? Vector2.Zero) * PixelsPerUnit;
            var key = (Text, Style, Wrap, BestFit, SmallestSize, Wrap || BestFit ? rectSize : Vector2.Zero);
            if (block != null && key == blockKey) return block;
            blockKey = key;
            block = BestFit && rectSize.X > 0 ? ShrinkToFit(rectSize) : TextBlock.Of(Text, Style, Wrap ? rectSize.X : 0);
            return block;
        }
    }

    public override void Draw(Painter painter)
    {
        if (Text.Length == 0) return;
        var textBlock = Block;
        var pixels = PixelsPerUnit;
        var area = AreaOf(textBlock.Size / pixels);
        var previous = painter.Matrix;
        if (pixels != 1) painter.Matrix = Matrix3x2.CreateScale(1 / pixels) * previous;
        if (DisabledTint != null) painter.Grey = 1;
        painter.Text(textBlock, new Vector2(area.X, area.Top) * pixels, DrawnTint);
        if (pixels != 1) painter.Matrix = previous;
    }

    /// <summary>Rasterises the text before it is first shown.</summary>
    internal void DrawAhead()
    {
        if (block == null && Text.Length > 0) DrawingAhead.Add(Block.ArtworkIn(DrawnTint));
    }

    /// <summary>Returns the area of a text block: in the rectangle, or around the object's position if there is none.</summary>
    Box AreaOf(Vector2 size)
    {
        var rect = Owner.RectOrNull?.Local ?? default;
        var alignment = Style.Align switch { Align.Left => 0, Align.Right => 1, _ => 0.5f };
        return new Box(rect.X + (rect.Width - size.X) * alignment, rect.Y + (rect.Height - size.Y) * (1 - Vertical), size.X, size.Y);
    }

    TextBlock ShrinkToFit(Vector2 maxSize)
    {
        var full = TextBlock.Of(Text, Style, Wrap ? maxSize.X : 0);
        if (Fits(full, maxSize)) return full;
        if (!Wrap)
        {
            var scale = MathF.Min(maxSize.X / full.Size.X, maxSize.Y / full.Size.Y);
            return WithSize(MathF.Max(Style.Size * scale, SmallestSize), maxSize);
        }

        // The size is found by binary search, as it also decides where the text wraps.
        var low = SmallestSize;
        var high = Style.Size;
        var best = WithSize(low, maxSize);
        while (high - low > 1)
        {
            var size = (low + high) / 2;
            var candidate = WithSize(size, maxSize);
            if (Fits(candidate, maxSize))
            {
                low = size;
                best = candidate;
            }
            else
            {
                high = size;
            }
        }
        return best;
    }

    TextBlock WithSize(float size, Vector2 maxSize)
    {
        var scale = size / Style.Size;
        var style = Style with { Size = size, Outline = Style.Outline * scale, Shadow = Style.Shadow * scale };
        return TextBlock.Of(Text, style, Wrap ? maxSize.X : 0);
    }

    static bool Fits(TextBlock text, Vector2 maxSize) => text.Size.X <= maxSize.X + 0.5f && text.Size.Y <= maxSize.Y + 0.5f;
}
