using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Caches rasterised drawings at the sizes at which they appear: exactly at the plain scale of the window, and otherwise in steps
/// of the square root of two. Small ones share sheets, so that many of them are drawn in one call.
/// </summary>
/// <param name="isSynchronous">Whether every drawing is sharp from its first frame, however long it takes to rasterise.</param>
sealed class Atlas(GRContext? gpu, bool isSynchronous) : IDisposable
{
    /// <summary>Number of sizes in which a drawing can be cached.</summary>
    public const int Steps = 13;

    /// <summary>Index of the plain scale among these sizes.</summary>
    public const int PlainStep = 5;

    /// <summary>Every graphics card supports textures of this size; taller drawings are cut.</summary>
    public const int MaxSheetSize = 4096;

    const int MaxHeight = 2 * MaxSheetSize;
    const int MaxSharedSize = 500;
    const int SheetWidth = 1024, SheetHeight = 1024;

    /// <summary>How many pixels that were rasterised ahead are moved to the sheets per frame; this takes about a millisecond.</summary>
    const int PixelsPerFrame = 400_000;

    /// <summary>The step at which an unexpected large drawing is first shown: a quarter of the plain scale.</summary>
    const int PreviewStep = PlainStep - 4;

    /// <summary>Largest size, in target pixels, at which an unexpected drawing is rasterised without a preview.</summary>
    const int MaxQuickSize = 200;

    const int FirstFrames = 60;

    /// <summary>Milliseconds per frame for rasterising drawings that no other thread has prepared.</summary>
    const double MaxWait = 6;

    /// <summary>
    /// Milliseconds per frame for drawings that would otherwise be missing, such as those of a screen that returns after a game.
    /// </summary>
    const double MaxWaitForMissing = 40;

    /// <summary>Frames for which the window has to keep a new size before drawings are rasterised for that size.</summary>
    const int SteadyFrames = 10;

    /// <summary>
    /// Frames to wait instead if only a banner was shown or hidden. While a game opens, that may last only a moment,
    /// and drawings would be rasterised twice.
    /// </summary>
    const int SteadyFramesForBanner = 200;

    /// <summary>Fraction of a step by which drawings may be enlarged (8 %): as much as the screen grows without a banner.</summary>
    const float MaxEnlargement = 0.22f;

    const int MaxPixels = 50_000_000;

    /// <summary>Time out of sight, in 60ths of a second, after which a drawing counts as unused.</summary>
    const int DiscardDelay = 120;

    /// <summary>Unused large drawings may cover this many times the screen's area; beyond that, the oldest ones are discarded.</summary>
    const int MaxUnused = 3;

    /// <summary>Full sheets may take up this many times the area of the game's screen, or more if that much is visible at once.</summary>
    const int MaxShared = 9;

    const int FramesBetweenMoves = 10;

    readonly List<AtlasSheet> sheets = [];

    /// <summary>
    /// Surfaces of discarded sheets, kept for reuse: without a graphics card, a discarded surface may stay in memory for minutes.
    /// </summary>
    readonly Stack<SKSurface> spareSurfaces = [];

    readonly Stopwatch waitTimer = new();
    float nextScale;
    int steadyCount;
    long frame;

    /// <summary>
    /// Time of this frame in 60ths of a second, at least one more than in the last frame.
    /// A count of frames would delay discarding when they are slow.
    /// </summary>
    long now;
    long lastFrameTime;

    /// <summary>Target pixels per pixel of a drawing that isn't scaled otherwise.</summary>
    public float PlainScale { get; private set; }

    /// <summary>Number of pixels on the game's screen.</summary>
    float ScreenPixels => Canvas.Size.X * Canvas.Size.Y * PlainScale * PlainScale;

    public static bool IsLarge(SKSize size, float scale) => MathF.Max(size.Width, size.Height) * scale > MaxSharedSize;

    /// <summary>
    /// Returns the drawing rasterised at about the given scale; another size may replace it for some frames. Returns null if this
    /// frame has no time left for unexpected drawings, which then appear a moment later, unless this one is needed now.
    /// </summary>
    public AtlasRegion? Find(Artwork art, float scale, bool isNeeded = false)
    {
        var step = StepOf(scale);
        var region = RegionOf(art, step);
        if (region == null || region.Scale != ScaleOf(step, art)) region = AddOrRequest(art, step, isNeeded);
        if (region != null) MarkUsed(region);
        return region;
    }

    void MarkUsed(AtlasRegion region)
    {
        region.LastUse = now;
        region.Sheet.LastUse = now;
    }

    /// <summary>
    /// Lets another thread rasterise the missing size, and returns another size until then; the game waits only if there is none.
    /// </summary>
    AtlasRegion? AddOrRequest(Artwork art, int step, bool isNeeded)
    {
        if (isSynchronous) return Add(art, step);
        var scale = ScaleOf(step, art);
        var fallback = Nearest(art, step);
        var isReady = art.IsReady(scale);
        var waited = waitTimer.Elapsed.TotalMilliseconds;
        // The very first frames are worth waiting for.
        var mayWait = frame <= FirstFrames || waited < MaxWait;
        if (isReady && (mayWait || fallback == null)) return AddNow(art, step);

        if (fallback == null && (mayWait || isNeeded || waited < MaxWaitForMissing))
        {
            var quickStep = QuickStepFor(art, step, mayWait);
            fallback = AddNow(art, quickStep);
            if (quickStep == step) return fallback;
        }
        if (!isReady) DrawingAhead.Request(art, scale);
        return fallback;
    }

    /// <summary>Returns the step at which a missing drawing can be shown without a long wait.</summary>
    int QuickStepFor(Artwork art, int step, bool mayWait)
    {
        if (art.IsReady(ScaleOf(PlainStep, art))) return PlainStep;
        if (!mayWait) return PreviewStep;
        if (frame <= FirstFrames || art.IsShortLived) return step;
        return MathF.Max(art.Area.Width, art.Area.Height) * ScaleOf(step, art) > MaxQuickSize ? PreviewStep : step;
    }

    AtlasRegion AddNow(Artwork art, int step)
    {
        waitTimer.Start();
        var region = Add(art, step);
        waitTimer.Stop();
        return region;
    }

    /// <summary>Begins a frame. Old sheets are discarded only here, while nothing is half drawn.</summary>
    public void NextFrame(float plainScale)
    {
        frame++;
        lastFrameTime = now;
        now = Math.Max(now + 1, (long)(Time.RealNow * 60));
        waitTimer.Reset();
        steadyCount = plainScale == nextScale ? steadyCount + 1 : 0;
        nextScale = plainScale;
        var steadyFrames = IsNear(plainScale) ? SteadyFramesForBanner : SteadyFrames;
        if (isSynchronous || PlainScale == 0 || steadyCount == steadyFrames) PlainScale = plainScale;
        DiscardUnused();
        if (frame % FramesBetweenMoves == 0) Compact();
        if (!isSynchronous) AddReady();
    }

    bool IsNear(float scale) => MathF.Abs(2 * MathF.Log2(scale / PlainScale)) < MaxEnlargement;

    /// <summary>
    /// Adds drawings from other threads to the sheets, a few per frame, so that a screen's first frame doesn't wait for all.
    /// </summary>
    void AddReady()
    {
        var budget = (float)PixelsPerFrame;
        while (budget > 0 && DrawingAhead.TryTake(out var art))
        {
            var scale = art.ReadyScale;
            if (scale == 0) continue;
            var step = StepOf(scale);
            if (ScaleOf(step, art) != scale || RegionOf(art, step)?.Scale == scale)
            {
                art.DiscardPrerendered();
                continue;
            }
            MarkUsed(Add(art, step));
            budget -= art.Area.Width * art.Area.Height * scale * scale;
        }
    }

    AtlasRegion? Nearest(Artwork art, int step)
    {
        for (var distance = 0; distance < Steps; distance++)
        {
            if ((RegionOf(art, step + distance) ?? RegionOf(art, step - distance)) is { } nearest)
                return nearest;
        }
        return null;
    }

    AtlasRegion? RegionOf(Artwork art, int step) =>
        step is >= 0 and < Steps && art.Regions[step] is { } region && region.Sheet.Owner == this ? region : null;

    int StepOf(float scale) =>
        Math.Clamp((int)MathF.Ceiling(2 * MathF.Log2(scale / PlainScale) - MaxEnlargement) + PlainStep, 0, Steps - 1);

    float ScaleOf(int step, Artwork art)
    {
        var scale = step == PlainStep ? PlainScale : PlainScale * MathF.Pow(2, (step - PlainStep) / 2f);
        return MathF.Min(scale, MathF.Min(MaxSheetSize / art.Area.Width, MaxHeight / art.Area.Height));
    }

    AtlasRegion Add(Artwork art, int step)
    {
        var scale = ScaleOf(step, art);
        var image = art.ToPixels(scale);
        var part = art.PartFor(scale);
        if (!IsLarge(art.Area.Size, scale))
        {
            using (image) return AddShared(art, step, image, image.Info.Rect, part, scale);
        }
        var region = Cut(image, part, scale);
        art.Regions[step] = region;
        sheets.Add(region.Sheet);
        return region;
    }

    /// <summary>Puts a large drawing on a sheet of its own, or on several if it is too tall for one.</summary>
    AtlasRegion Cut(SKImage image, SKRect part, float scale)
    {
        if (image.Height <= MaxSheetSize) return new AtlasRegion(new AtlasSheet(this, gpu, image), default, part, scale);
        var cut = part.Top + MaxSheetSize / scale;
        var below = Cut(image.Subset(new SKRectI(0, MaxSheetSize, image.Width, image.Height)), part with { Top = cut }, scale);
        var top = image.Subset(new SKRectI(0, 0, image.Width, MaxSheetSize));
        image.Dispose();
        return new AtlasRegion(new AtlasSheet(this, gpu, top) { Below = below.Sheet }, default, part with { Bottom = cut }, scale, below);
    }

    public void Dispose()
    {
        foreach (var sheet in sheets) sheet.Dispose();
        foreach (var surface in spareSurfaces) surface.Dispose();
    }

    /// <summary>Discards large drawings that are no longer visible and, if there are too many pixels, the oldest sheets.</summary>
    void DiscardUnused()
    {
        var total = 0L;
        var unused = 0L;
        foreach (var sheet in sheets)
        {
            total += sheet.Pixels;
            if (IsUnused(sheet)) unused += sheet.Pixels;
        }

        var maxUnused = MaxUnused * ScreenPixels;
        var count = sheets.Count;
        while (total > MaxPixels || unused > maxUnused)
        {
            var oldest = (total > MaxPixels ? sheets : sheets.Where(IsUnused)).MinBy(s => s.LastUse)!;
            if (oldest.LastUse >= lastFrameTime) break;
            total -= oldest.Pixels;
            unused -= oldest.Pixels;
            sheets.Remove(oldest);
            oldest.Dispose();
        }

        // Skia keeps the memory of discarded sheets, and of every upload, for reuse.
        if (sheets.Count < count)
        {
            gpu?.PurgeUnlockedResources(scratchResourcesOnly: false);
            Task.Run(NativeMemory.ReleaseUnused);
        }
        else if (frame % DiscardDelay == 0)
        {
            gpu?.PurgeUnusedResources(milliseconds: 2000);
        }
    }

    bool IsUnused(AtlasSheet sheet) => !sheet.IsShared && sheet.LastUse < now - DiscardDelay;

    /// <summary>Copies a drawing's pixels from an image to a shared sheet with room for them.</summary>
    AtlasRegion AddShared(Artwork art, int step, SKImage image, SKRectI pixels, SKRect part, float scale)
    {
        var (sheet, corner) = CopyToSheet(image, pixels);
        sheet.Entries.Add(new AtlasEntry(new(art), step, SKRectI.Create(corner, pixels.Size)));
        var region = new AtlasRegion(sheet, corner, part, scale);
        art.Regions[step] = region;
        return region;
    }

    (AtlasSheet Sheet, SKPointI Corner) CopyToSheet(SKImage image, SKRectI pixels)
    {
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            if (sheets[i].IsShared && sheets[i].Add(image, pixels) is { } corner)
                return (sheets[i], corner);
        }
        var surface = spareSurfaces.TryPop(out var spare) ? spare : NewSurface();
        var sheet = new AtlasSheet(this, surface, SheetWidth, SheetHeight);
        sheets.Add(sheet);
        return (sheet, sheet.Add(image, pixels)!.Value);
    }

    /// <summary>
    /// Frees the sheet with the fewest pixels in use by moving those to other sheets; the rest belongs to earlier screens.
    /// </summary>
    void Compact()
    {
        var shared = 0L;
        var least = long.MaxValue;
        var emptiest = default(AtlasSheet);
        var filling = sheets.FindLast(static s => s.IsShared);
        foreach (var sheet in sheets)
        {
            if (!sheet.IsShared || sheet == filling) continue;
            shared += sheet.Pixels;
            var inUse = PixelsInUse(sheet);
            if (inUse < least)
            {
                least = inUse;
                emptiest = sheet;
            }
        }

        if (emptiest == null || shared <= MaxShared * ScreenPixels || least > SheetWidth * SheetHeight / 2) return;
        sheets.Remove(emptiest);
        foreach (var entry in emptiest.Entries)
        {
            if (entry.RegionOn(emptiest) is not { } old || !IsInUse(old) || !entry.Art.TryGetTarget(out var art)) continue;
            var moved = AddShared(art, entry.Step, emptiest.Image, entry.Pixels, old.Part, old.Scale);
            moved.LastUse = old.LastUse;
        }
        // Copying from its surface has to finish before anything new is drawn on it.
        gpu?.Flush();
        spareSurfaces.Push(emptiest.ReleaseSurface());
    }

    SKSurface NewSurface() => gpu == null
        ? SKSurface.Create(new SKImageInfo(SheetWidth, SheetHeight))
        : SKSurface.Create(gpu, budgeted: false, new SKImageInfo(SheetWidth, SheetHeight, SKColorType.Rgba8888));

    long PixelsInUse(AtlasSheet sheet)
    {
        var inUse = 0L;
        foreach (var entry in sheet.Entries)
        {
            if (entry.RegionOn(sheet) is { } region && IsInUse(region))
                inUse += entry.Pixels.Width * entry.Pixels.Height;
        }
        return inUse;
    }

    bool IsInUse(AtlasRegion region) => region.LastUse >= now - DiscardDelay;
}
