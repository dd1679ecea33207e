using SkiaSharp;

namespace Engine;

/// <summary>A drawing at one of its sizes, and the pixels that it takes on a shared sheet.</summary>
readonly record struct AtlasGuest(Artwork Art, int Step, SKRectI Pixels);
