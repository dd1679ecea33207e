using SkiaSharp;

namespace Engine;

/// <summary>A drawing at one of its sizes, and its pixels on a shared sheet. The entry doesn't keep the drawing in memory.</summary>
readonly record struct AtlasEntry(WeakReference<Artwork> Art, int Step, SKRectI Pixels)
{
    /// <summary>
    /// Returns the drawing's region on the sheet, or null if it has moved since, even on the same sheet (as when the window is resized).
    /// </summary>
    public AtlasRegion? RegionOn(AtlasSheet sheet)
    {
        if (!Art.TryGetTarget(out var art)) return null;
        var region = art.Regions[Step];
        var isHere = region?.Sheet == sheet && region.Corner == Pixels.Location;
        return isHere ? region : null;
    }
}
