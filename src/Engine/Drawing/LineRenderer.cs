using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A line through points, in one colour or as a repeated sprite.</summary>
public sealed class LineRenderer : Renderer
{
    Ribbon? ribbon;

    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 0.1f;
    public bool Closed { get; set; }

    /// <summary>Sprite to repeat along the line, as high as the line is wide; without one, the line has a single colour.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Length of one repetition along the line, in units; 0 keeps the sprite's proportions.</summary>
    public float TileLength { get; set; }

    /// <summary>Distance by which the sprite is shifted along the line, in units.</summary>
    public float Offset { get; set; }

    public override Box LocalBounds => Box.Around(CollectionsMarshal.AsSpan(Points)).Grow(Width);

    public override void Draw(Painter painter)
    {
        var points = CollectionsMarshal.AsSpan(Points);
        if (points.Length < 2) return;
        if (Sprite == null)
        {
            painter.Line(points, Width, Tint, Closed);
            return;
        }
        ribbon ??= new Ribbon();
        var tileLength = TileLength > 0 ? TileLength : Width * Sprite.Size.X / Sprite.Size.Y;
        ribbon.Draw(painter, points, Closed, Width, Width, Sprite, tileLength, Offset, Tint);
    }
}
