namespace Engine;

/// <summary>A text, in an anchored rectangle or in the world. Letters are sized in pixels (see <see cref="Renderer.PixelsPerUnit"/>).</summary>
public sealed class Label : Renderer
{
    TextBlock? block;
    (string Text, TextStyle Style, bool Wrap, bool BestFit, float SmallestSize, Vector2 Room) blockMadeFor;

    /// <summary>Never null, even if a table has no text for it.</summary>
    public string Text { get; set => field = value ?? ""; } = "";
    public TextStyle Style { get; set; } = new();
    public bool Wrap { get; set; }

    /// <summary>Makes the letters smaller, down to <see cref="SmallestSize"/>, until the text fits its rectangle.</summary>
    public bool BestFit { get; set; }
    public float SmallestSize { get; set; } = 14;

    /// <summary>0 sets the text at the top of its rectangle, 0.5 in the middle, 1 at the bottom.</summary>
    public float Vertical { get; set; } = 0.5f;
    public bool TakesPointers { get; set; }

    /// <summary>Greys and tints it while the button that it belongs to can't be tapped.</summary>
    internal Color? DisabledTint { get; set; }

    public override Box LocalBounds => (Wrap || BestFit) && Owner.Rect is { } rect ? rect.Local : AreaOf(Block.Size / PixelsPerUnit);

    public override void Draw(Painter painter)
    {
        if (Text.Length == 0) return;
        var block = Block;
        var pixels = PixelsPerUnit;
        var area = AreaOf(block.Size / pixels);
        var before = painter.Matrix;
        if (pixels != 1) painter.Matrix = Matrix3x2.CreateScale(1 / pixels) * before;
        if (DisabledTint != null) painter.Grey = 1;
        painter.Text(block, new Vector2(area.X, area.Top) * pixels, Seen);
        if (pixels != 1) painter.Matrix = before;
    }

    Color Seen => Tint * (DisabledTint ?? Color.White);

    /// <summary>Rasterises the text before it is first shown.</summary>
    internal void DrawAhead()
    {
        if (block == null && Text.Length > 0) DrawingAhead.Add(Block.ArtworkIn(Seen));
    }

    /// <summary>Returns the area of a text block: in the rectangle, or around the object's position if there is none.</summary>
    Box AreaOf(Vector2 size)
    {
        var room = Owner.Rect?.Local ?? default;
        var across = Style.Align switch { Align.Left => 0, Align.Right => 1, _ => 0.5f };
        return new Box(room.X + (room.Width - size.X) * across, room.Y + (room.Height - size.Y) * (1 - Vertical), size.X, size.Y);
    }

    TextBlock Block
    {
        get
        {
            var room = (Owner.Rect?.Size ?? Vector2.Zero) * PixelsPerUnit;
            var wanted = (Text, Style, Wrap, BestFit, SmallestSize, Wrap || BestFit ? room : Vector2.Zero);
            if (block != null && wanted == blockMadeFor) return block;
            blockMadeFor = wanted;
            return block = BestFit && room.X > 0 ? Fitting(room) : TextBlock.Set(Text, Style, Wrap ? room.X : 0);
        }
    }

    TextBlock Fitting(Vector2 room)
    {
        var whole = TextBlock.Set(Text, Style, Wrap ? room.X : 0);
        if (Fits(whole, room)) return whole;
        if (!Wrap) return Sized(MathF.Max(Style.Size * MathF.Min(room.X / whole.Size.X, room.Y / whole.Size.Y), SmallestSize), room);
        float low = SmallestSize, high = Style.Size;
        var best = Sized(low, room);
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            var tried = Sized(middle, room);
            if (Fits(tried, room)) (low, best) = (middle, tried);
            else high = middle;
        }
        return best;
    }

    TextBlock Sized(float size, Vector2 room)
    {
        var share = size / Style.Size;
        return TextBlock.Set(Text, Style with { Size = size, Outline = Style.Outline * share, Shadow = Style.Shadow * share }, Wrap ? room.X : 0);
    }

    static bool Fits(TextBlock text, Vector2 room) => text.Size.X <= room.X + 0.5f && text.Size.Y <= room.Y + 0.5f;
}
