using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Caches rasterised drawings at the sizes at which they are seen: exactly at the plain scale of the window, and otherwise in steps
/// of the square root of two. Small ones share sheets, so that many of them are drawn at once.
/// </summary>
/// <param name="isPatient">Draws everything sharp at once, however long it takes.</param>
sealed partial class Atlas(GRContext? gpu, bool isPatient) : IDisposable
{
    public const int PlainStep = 5, Steps = 13;

    const int LargestShared = 500;

    /// <summary>How many pixels are moved to the sheets per frame before they are seen; this takes about a millisecond.</summary>
    const int PixelsAFrame = 400_000;

    /// <summary>Unexpected drawings larger than this are first shown at a quarter of the plain scale.</summary>
    const int StandInStep = PlainStep - 4, LargestQuick = 200;

    const int FirstFrames = 60;

    /// <summary>Milliseconds per frame for rasterising drawings that no other thread has prepared.</summary>
    const double LongestWait = 6;

    /// <summary>The same for drawings that would otherwise be missing: a screen that returns after a game lacks all of them at once.</summary>
    const double LongestWaitForMissing = 40;

    /// <summary>Every graphics card supports textures of this size; taller drawings are cut.</summary>
    public const int LargestSheet = 4096;
    const int LongestSide = 2 * LargestSheet;

    /// <summary>Frames for which the window has to keep its size before drawings are rasterised for it.</summary>
    const int SteadyFrames = 10;

    /// <summary>The same if only a banner came or went, as it does for a moment on the way into a game: everything would be rasterised twice.</summary>
    const int SteadyFramesOfBanner = 200;

    /// <summary>Fraction of a step by which drawings may be enlarged (8 %): as much as the picture grows without a banner.</summary>
    const float Enlarging = 0.22f;

    readonly List<AtlasSheet> sheets = [];
    readonly Stopwatch waited = new();
    float nextScale;
    int steady;
    long frame;

    /// <summary>Time of this and the last frame, in 60ths of a second, but at least one per frame: slow frames don't delay discarding.</summary>
    long now, before;

    public static bool IsLarge(SKSize size, float scale) => MathF.Max(size.Width, size.Height) * scale > LargestShared;

    /// <summary>Target pixels per pixel of a drawing that isn't scaled otherwise.</summary>
    public float PlainScale { get; private set; }

    /// <summary>
    /// Returns the drawing rasterised at a scale or slightly above; another size may replace it for some frames. Returns null if this
    /// frame has no time left for unexpected drawings, which then appear a moment later, unless this one is needed now.
    /// </summary>
    public AtlasPlace? Find(Artwork art, float scale, bool isNeeded = false)
    {
        var step = StepOf(scale);
        var place = PlaceOf(art, step);
        if (place == null || place.Scale != ScaleOf(step, art)) place = Renew(art, step, isNeeded);
        place?.LastUse = place.Sheet.LastUse = now;
        return place;
    }

    /// <summary>Lets another thread rasterise what is missing; the game only waits for it if there is nothing at all to show.</summary>
    AtlasPlace? Renew(Artwork art, int step, bool isNeeded)
    {
        var scale = ScaleOf(step, art);
        if (isPatient) return Add(art, step);
        var (other, isReady) = (Nearest(art, step), art.IsReady(scale));
        // The very first frames are worth waiting for.
        var mayWait = frame <= FirstFrames || waited.Elapsed.TotalMilliseconds < LongestWait;
        isNeeded |= waited.Elapsed.TotalMilliseconds < LongestWaitForMissing;
        if (isReady && (mayWait || other == null)) return AddNow(art, step);
        if (other == null && (mayWait || isNeeded))
        {
            var takesLong = !mayWait || frame > FirstFrames && !art.IsShortLived && MathF.Max(art.Area.Width, art.Area.Height) * scale > LargestQuick;
            var quick = art.IsReady(ScaleOf(PlainStep, art)) ? PlainStep : takesLong ? StandInStep : step;
            other = AddNow(art, quick);
            if (quick == step) return other;
        }
        if (!isReady) DrawingAhead.Ask(art, scale);
        return other;
    }

    AtlasPlace AddNow(Artwork art, int step)
    {
        waited.Start();
        var place = Add(art, step);
        waited.Stop();
        return place;
    }

    /// <summary>Begins a frame. Old sheets are discarded only here, while nothing is half drawn.</summary>
    public void NextFrame(float plainScale)
    {
        frame++;
        (before, now) = (now, Math.Max(now + 1, (long)(Time.RealNow * 60)));
        waited.Reset();
        steady = plainScale == nextScale ? steady + 1 : 0;
        nextScale = plainScale;
        if (isPatient || PlainScale == 0 || steady == (IsNear(plainScale) ? SteadyFramesOfBanner : SteadyFrames)) PlainScale = plainScale;
        GiveUpUnseen();
        if (frame % FramesBetweenMoves == 0) MoveTogether();
        if (!isPatient) TakeReady();
    }

    bool IsNear(float scale) => MathF.Abs(2 * MathF.Log2(scale / PlainScale)) < Enlarging;

    /// <summary>Moves what other threads have rasterised to the sheets bit by bit, so that a screen's first frame doesn't wait for all of it.</summary>
    void TakeReady()
    {
        for (var left = (float)PixelsAFrame; left > 0 && DrawingAhead.TryTake(out var art);)
        {
            var scale = art.ReadyScale;
            if (scale == 0) continue;
            var step = StepOf(scale);
            if (ScaleOf(step, art) != scale || PlaceOf(art, step)?.Scale == scale)
            {
                art.ForgetAhead();
                continue;
            }
            var place = Add(art, step);
            place.LastUse = place.Sheet.LastUse = now;
            left -= art.Area.Width * art.Area.Height * scale * scale;
        }
    }

    AtlasPlace? Nearest(Artwork art, int step)
    {
        for (var away = 0; away < Steps; away++)
            if ((PlaceOf(art, step + away) ?? PlaceOf(art, step - away)) is { } near)
                return near;
        return null;
    }

    AtlasPlace? PlaceOf(Artwork art, int step) =>
        step is >= 0 and < Steps && art.Places[step] is { } place && place.Sheet.Owner == this ? place : null;

    int StepOf(float scale) => Math.Clamp((int)MathF.Ceiling(2 * MathF.Log2(scale / PlainScale) - Enlarging) + PlainStep, 0, Steps - 1);

    float ScaleOf(int step, Artwork art)
    {
        var scale = step == PlainStep ? PlainScale : PlainScale * MathF.Pow(2, (step - PlainStep) / 2f);
        return MathF.Min(scale, MathF.Min(LargestSheet / art.Area.Width, LongestSide / art.Area.Height));
    }

    AtlasPlace Add(Artwork art, int step)
    {
        var scale = ScaleOf(step, art);
        var image = art.ToPixels(scale);
        var part = art.PartFor(scale);
        if (!IsLarge(art.Area.Size, scale))
        {
            using (image) return Share(art, step, image, image.Info.Rect, part, scale);
        }
        var alone = art.Places[step] = Cut(image, part, scale);
        sheets.Add(alone.Sheet);
        return alone;
    }

    /// <summary>Puts a large drawing on a sheet of its own, or on several if it is too tall for one.</summary>
    AtlasPlace Cut(SKImage image, SKRect part, float scale)
    {
        if (image.Height <= LargestSheet) return new AtlasPlace(new AtlasSheet(this, gpu, image), default, part, scale);
        var cut = part.Top + LargestSheet / scale;
        var below = Cut(image.Subset(new SKRectI(0, LargestSheet, image.Width, image.Height)), part with { Top = cut }, scale);
        var top = image.Subset(new SKRectI(0, 0, image.Width, LargestSheet));
        image.Dispose();
        return new AtlasPlace(new AtlasSheet(this, gpu, top) { Below = below.Sheet }, default, part with { Bottom = cut }, scale, below);
    }

    public void Dispose()
    {
        foreach (var sheet in sheets) sheet.Dispose();
        foreach (var surface in emptied) surface.Dispose();
    }
}
