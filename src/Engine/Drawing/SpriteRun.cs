using SkiaSharp;

namespace Engine;

/// <summary>Batches the triangles of sprites on one sheet, to draw them in one call.</summary>
sealed class SpriteRun
{
    public const int MaxCorners = 16384;

    readonly Vector2[] positions = new Vector2[MaxCorners], textureCoordinates = new Vector2[MaxCorners];
    readonly uint[] colors = new uint[MaxCorners];
    readonly ushort[] indices = new ushort[3 * MaxCorners];
    readonly SKPaint paint = new();
    int cornerCount, indexCount;

    public AtlasSheet? Sheet { get; private set; }
    public float Grey { get; private set; }
    public bool IsEmpty => indexCount == 0;

    /// <summary>Returns whether more corners of a sheet can be drawn together with those already batched.</summary>
    public bool CanAdd(AtlasSheet sheet, float grey, int count) =>
        IsEmpty || (sheet == Sheet && grey == Grey && cornerCount + count <= MaxCorners);

    public void Begin(AtlasSheet sheet, float grey)
    {
        Sheet = sheet;
        Grey = grey;
    }

    /// <summary>Adds a quad, given its corners in order around it.</summary>
    public void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 textureFrom, Vector2 textureTo, uint color)
    {
        AddTriangles([0, 1, 2, 0, 2, 3]);
        Add(a, textureFrom, color);
        Add(b, new Vector2(textureTo.X, textureFrom.Y), color);
        Add(c, textureTo, color);
        Add(d, new Vector2(textureFrom.X, textureTo.Y), color);
    }

    /// <summary>Adds triangles between corners that are added next; index 0 is the first of these.</summary>
    public void AddTriangles(ReadOnlySpan<ushort> triangles)
    {
        foreach (var index in triangles) indices[indexCount++] = (ushort)(cornerCount + index);
    }

    public void Add(Vector2 position, Vector2 textureCoordinate, uint color)
    {
        positions[cornerCount] = position;
        textureCoordinates[cornerCount] = textureCoordinate;
        colors[cornerCount] = color;
        cornerCount++;
    }

    public void Draw(SKCanvas canvas)
    {
        paint.Shader = Sheet!.Shader;
        paint.ColorFilter = ColorFilters.Of(Grey);
        canvas.DrawTriangles(positions.AsSpan(0, cornerCount), textureCoordinates.AsSpan(0, cornerCount),
            colors.AsSpan(0, cornerCount), indices.AsSpan(0, indexCount), paint);
        paint.Shader = null;
        cornerCount = 0;
        indexCount = 0;
    }
}
