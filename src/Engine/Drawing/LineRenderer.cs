using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A line through points, in one colour or as a repeated sprite.</summary>
public sealed class LineRenderer : Renderer
{
    Ribbon? ribbon;

    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 0.1f;
    public bool Closed { get; set; }

    /// <summary>Repeated along the line when set; its height becomes the line's width.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Length of one repetition along the line, in units; 0 keeps its proportions.</summary>
    public float TileLength { get; set; }

    /// <summary>Shifts the sprite along the line, in units.</summary>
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
        ribbon.Draw(painter, points, Closed, Width, Width, Sprite, TileLength > 0 ? TileLength : Width * Sprite.Size.X / Sprite.Size.Y, Offset, Tint);
    }
}
