using SkiaSharp;

namespace Engine;

/// <summary>A drawing at one of its sizes, and its pixels on a shared sheet. The entry doesn't keep the drawing in memory.</summary>
readonly record struct AtlasEntry(WeakReference<Artwork> Art, int Step, SKRectI Pixels)
{
    /// <summary>
    /// Returns its region on the sheet, or null if it has moved since, even on the same sheet (as when the window is resized).
    /// </summary>
    public AtlasRegion? RegionOn(AtlasSheet sheet) =>
        Art.TryGetTarget(out var art) && art.Regions[Step] is { } region && region.Sheet == sheet && region.Corner == Pixels.Location
            ? region
            : null;
}
