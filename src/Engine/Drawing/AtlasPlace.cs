using SkiaSharp;

namespace Engine;

/// <summary>The pixels of a part of a drawing at one scale, on a sheet. What is too tall for one sheet goes on below.</summary>
sealed record AtlasPlace(AtlasSheet Sheet, SKPoint Corner, SKRect Part, float Scale, AtlasPlace? Below = null)
{
    /// <summary>When it was last drawn from, by the clock of the atlas.</summary>
    public long LastUse { get; set; }

    /// <summary>Where a place of the drawing is on the sheet.</summary>
    public Vector2 ToSheet(float x, float y) => new(Corner.X + (x - Part.Left) * Scale, Corner.Y + (y - Part.Top) * Scale);
}
