namespace Fazzle;

/// <summary>Repeats a sprite horizontally over any width, cropping the last copy. Its origin is the top left corner.</summary>
sealed class SpriteRow : Renderer
{
    /// <summary>Width in pixels of the strip drawn beneath each seam, which keeps the background from showing through.</summary>
    const float SeamWidth = 4;

    public required Sprite Sprite { get; set; }
    public float Width { get; set; }

    Vector2 Tile => Sprite.Size / PixelsPerUnit;

    public override Box LocalBounds => new(0, -Tile.Y, Width, Tile.Y);

    public override void Draw(Painter painter)
    {
        var tile = Tile;
        var seamFraction = SeamWidth / Sprite.Size.X;
        var width = SeamWidth / PixelsPerUnit;
        for (var x = 0f; x < Width; x += tile.X)
        {
            var fraction = Math.Min(1, (Width - x) / tile.X);
            var seam = x + tile.X;
            if (seam < Width) painter.Part(Sprite, new Box(0, 0, seamFraction, 1), new Box(seam - width / 2, -tile.Y, width, tile.Y), Tint);
            painter.Part(Sprite, new Box(0, 0, fraction, 1), new Box(x, -tile.Y, fraction * tile.X, tile.Y), Tint);
        }
    }
}
