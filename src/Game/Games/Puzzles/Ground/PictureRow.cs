namespace Fazzle;

/// <summary>A picture side by side with itself over any width; the last one is cut. It hangs from its upper left corner.</summary>
sealed class PictureRow : Renderer
{
    /// <summary>Each reaches this much of its width into the next, or the sky would shine through.</summary>
    const float Overlap = 0.003f;

    public Sprite Sprite { get; set; } = null!;
    public float Width { get; set; }

    Vector2 Tile => Sprite.Size / PixelsPerUnit;

    public override Box LocalBounds => new(0, -Tile.Y, Width, Tile.Y);

    public override void Draw(Painter painter)
    {
        var tile = Tile;
        var drawn = tile.X * (1 + Overlap);
        for (var x = 0f; x < Width; x += tile.X)
        {
            var share = Math.Min(1, (Width - x) / drawn);
            painter.Part(Sprite, new Box(0, 0, share, 1), new Box(x, -tile.Y, share * drawn, tile.Y), Tint);
        }
    }
}
