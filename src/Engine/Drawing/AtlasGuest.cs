using SkiaSharp;

namespace Engine;

/// <summary>A drawing at one of its sizes, and the pixels that it takes on a shared sheet, which doesn't keep it alive.</summary>
readonly record struct AtlasGuest(WeakReference<Artwork> Art, int Step, SKRectI Pixels)
{
    /// <summary>Its place on the sheet. It may have got another one since, also on the same sheet, as when the window has changed its size.</summary>
    public AtlasPlace? PlaceOn(AtlasSheet sheet) =>
        Art.TryGetTarget(out var art) && art.Places[Step] is { } place && place.Sheet == sheet && place.Corner == Pixels.Location ? place : null;
}
