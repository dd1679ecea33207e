namespace Engine;

/// <summary>A filled outline, or triangles with a picture on them.</summary>
public sealed class ShapeRenderer : Renderer
{
    public Vector2[] Corners { get; set; } = [];

    /// <summary>For triangles: three indices each; empty fills the outline.</summary>
    public ushort[] Indices { get; set; } = [];
    public Vector2[] Shares { get; set; } = [];
    public Sprite? Sprite { get; set; }

    public override Box LocalBounds
    {
        get
        {
            if (Corners.Length == 0) return default;
            var (min, max) = (Corners[0], Corners[0]);
            foreach (var p in Corners) (min, max) = (Vector2.Min(min, p), Vector2.Max(max, p));
            return new Box(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    public override void Draw(Painter painter)
    {
        if (Indices.Length == 0) painter.Polygon(Corners, Tint);
        else painter.Triangles(Sprite, Corners, Shares, Indices, Tint);
    }
}
