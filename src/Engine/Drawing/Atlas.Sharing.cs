using SkiaSharp;

namespace Engine;

// Small drawings share sheets, so that many of them are drawn in one call.
sealed partial class Atlas
{
    const int SheetWidth = 1024, SheetHeight = 1024;

    /// <summary>Full sheets may take up this many times the area of the game's screen, or more if that much is visible at once.</summary>
    const int MaxShared = 9;

    const int FramesBetweenMoves = 10;

    /// <summary>
    /// Surfaces of discarded sheets, kept for reuse: without a graphics card, a discarded surface may stay in memory for minutes.
    /// </summary>
    readonly Stack<SKSurface> spareSurfaces = [];

    /// <summary>Copies a drawing's pixels from an image to a shared sheet with room for them.</summary>
    AtlasRegion AddShared(Artwork art, int step, SKImage image, SKRectI pixels, SKRect part, float scale)
    {
        var corner = default(SKPointI?);
        var sheet = sheets.FindLast(s => s.IsShared && (corner = s.Add(image, pixels)) != null);
        if (sheet == null)
        {
            sheets.Add(sheet = new AtlasSheet(this, spareSurfaces.TryPop(out var surface) ? surface : NewSurface(), SheetWidth,
                SheetHeight));
            corner = sheet.Add(image, pixels);
        }
        sheet.Entries.Add(new AtlasEntry(new(art), step, SKRectI.Create(corner!.Value, pixels.Size)));
        return art.Regions[step] = new AtlasRegion(sheet, corner.Value, part, scale);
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
        if (shared <= MaxShared * ScreenPixels || least > SheetWidth * SheetHeight / 2) return;
        sheets.Remove(emptiest!);
        foreach (var entry in emptiest!.Entries)
        {
            if (entry.RegionOn(emptiest) is { } old && IsInUse(old) && entry.Art.TryGetTarget(out var art))
                AddShared(art, entry.Step, emptiest.Image, entry.Pixels, old.Part, old.Scale).LastUse = old.LastUse;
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
            if (entry.RegionOn(sheet) is { } region && IsInUse(region))
                inUse += entry.Pixels.Width * entry.Pixels.Height;
        return inUse;
    }

    bool IsInUse(AtlasRegion region) => region.LastUse >= now - DiscardDelay;
}
