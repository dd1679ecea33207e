namespace Fazzle;

/// <summary>A picture side by side with itself over any width; the last one is cut. It hangs from its upper left corner.</summary>
sealed class PictureRow : Renderer
{
    /// <summary>Neighbours lie over one another by this much of their width, or the sky would shine through.</summary>
    const float Overlap = 0.003f;

    public Sprite Sprite { get; set; } = null!;
    public float Width { get; set; }

    Vector2 Tile => Sprite.Size / PixelsPerUnit;

    public override Box LocalBounds => new(0, -Tile.Y, Width, Tile.Y);

    public override void Draw(Painter painter)
    {
        var tile = Tile;
        for (var x = 0f; x < Width; x += tile.X * (1 - Overlap))
        {
            var share = Math.Min(1, (Width - x) / tile.X);
            painter.Part(Sprite, new Box(0, 0, share, 1), new Box(x, -tile.Y, share * tile.X, tile.Y), Tint);
        }
    }
}
