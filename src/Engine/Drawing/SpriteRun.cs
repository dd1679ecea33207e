using SkiaSharp;

namespace Engine;

/// <summary>Batches the triangles of pictures on one sheet, to draw them in one call.</summary>
sealed class SpriteRun
{
    /// <summary>Maximum number of corners.</summary>
    public const int Most = 16384;

    readonly Vector2[] places = new Vector2[Most], textures = new Vector2[Most];
    readonly uint[] colors = new uint[Most];
    readonly ushort[] indices = new ushort[3 * Most];
    readonly SKPaint paint = new();
    int corners, used;

    public AtlasSheet? Sheet { get; private set; }
    public float Grey { get; private set; }
    public bool IsEmpty => used == 0;

    /// <summary>Returns whether more corners of a sheet can be drawn together with those already batched.</summary>
    public bool Takes(AtlasSheet sheet, float grey, int count) => IsEmpty || sheet == Sheet && grey == Grey && corners + count <= Most;

    public void Begin(AtlasSheet sheet, float grey) => (Sheet, Grey) = (sheet, grey);

    /// <summary>Adds a quad, given its corners in order around it.</summary>
    public void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 textureFrom, Vector2 textureTo, uint color)
    {
        ReadOnlySpan<ushort> quad = [0, 1, 2, 0, 2, 3];
        foreach (var index in quad) indices[used++] = (ushort)(corners + index);
        Add(a, textureFrom, color);
        Add(b, new Vector2(textureTo.X, textureFrom.Y), color);
        Add(c, textureTo, color);
        Add(d, new Vector2(textureFrom.X, textureTo.Y), color);
    }

    public void AddTriangles(ReadOnlySpan<ushort> triangles)
    {
        foreach (var index in triangles) indices[used++] = (ushort)(corners + index);
    }

    public void Add(Vector2 place, Vector2 texture, uint color) =>
        (places[corners], textures[corners], colors[corners++]) = (place, texture, color);

    public void Draw(SKCanvas canvas)
    {
        paint.Shader = Sheet!.Shader;
        paint.ColorFilter = ColorFilters.Of(Grey);
        canvas.DrawTriangles(places.AsSpan(0, corners), textures.AsSpan(0, corners), colors.AsSpan(0, corners), indices.AsSpan(0, used), paint);
        paint.Shader = null;
        corners = used = 0;
    }
}
