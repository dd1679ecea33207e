namespace Engine;

/// <summary>A filled outline, or triangles with a sprite on them.</summary>
public sealed class ShapeRenderer : Renderer
{
    public Vector2[] Corners { get; set; } = [];

    /// <summary>Three indices into the corners for each triangle; if empty, the outline is filled.</summary>
    public ushort[] Indices { get; set; } = [];
    public Vector2[] TextureCoordinates { get; set; } = [];
    public Sprite? Sprite { get; set; }

    public override Box LocalBounds => Box.Around(Corners);

    public override void Draw(Painter painter)
    {
        if (Indices.Length == 0) painter.Polygon(Corners, Tint);
        else painter.Triangles(Sprite, Corners, TextureCoordinates, Indices, Tint);
    }
}
