namespace Engine;

/// <summary>A sprite in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>Drawn size in units; the sprite's own size unless set. With borders the sprite is stretched between them.</summary>
    public Vector2? Size { get; set; }

    public override Box LocalBounds
    {
        get
        {
            if (Sprite == null) return default;
            var size = Size ?? Sprite.Size / PixelsPerUnit;
            return new Box(-Sprite.Pivot.X * size.X, -Sprite.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    public override void Draw(Painter painter)
    {
        if (Sprite == null) return;
        var area = LocalBounds;
        if (Size != null && !Sprite.Border.IsEmpty) painter.Stretched(Sprite, area, Tint, 1 / PixelsPerUnit);
        else painter.Sprite(Sprite, area, Tint, FlipX, FlipY);
    }
}
