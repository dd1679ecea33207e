using SkiaSharp;

namespace Engine;

/// <summary>A drawing at one of its sizes, and its pixels on a shared sheet, which doesn't keep it alive.</summary>
readonly record struct AtlasGuest(WeakReference<Artwork> Art, int Step, SKRectI Pixels)
{
    /// <summary>Returns its place on the sheet, or null if it has moved since, even on the same sheet (as after the window was resized).</summary>
    public AtlasPlace? PlaceOn(AtlasSheet sheet) =>
        Art.TryGetTarget(out var art) && art.Places[Step] is { } place && place.Sheet == sheet && place.Corner == Pixels.Location ? place : null;
}
