using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of a part of a drawing at one scale, on a sheet. A drawing too tall for one sheet continues in <see cref="Below"/>.
/// </summary>
sealed record AtlasRegion(AtlasSheet Sheet, SKPoint Corner, SKRect Part, float Scale, AtlasRegion? Below = null)
{
    /// <summary>When the region was last used for drawing, by the atlas's clock.</summary>
    public long LastUse { get; set; }

    /// <summary>Converts a position in the drawing to one on the sheet.</summary>
    public Vector2 ToSheet(float x, float y) => new(Corner.X + (x - Part.Left) * Scale, Corner.Y + (y - Part.Top) * Scale);
}
