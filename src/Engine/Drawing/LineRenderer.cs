namespace Engine;

/// <summary>A line through points, in one colour or as a repeated picture.</summary>
public sealed class LineRenderer : Renderer
{
    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 0.1f;
    public bool Closed { get; set; }

    /// <summary>Repeated along the line when set.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Pushes the picture along the line, in units.</summary>
    public float Offset { get; set; }

    public override Box LocalBounds
    {
        get
        {
            if (Points.Count == 0) return default;
            var (min, max) = (Points[0], Points[0]);
            foreach (var p in Points) (min, max) = (Vector2.Min(min, p), Vector2.Max(max, p));
            return new Box(min.X, min.Y, max.X - min.X, max.Y - min.Y).Grow(Width);
        }
    }

    public override void Draw(Painter painter) =>
        painter.Line(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Points), Width, Tint, Closed);
}
