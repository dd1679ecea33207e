using SkiaSharp;

namespace Engine;

// Small drawings share sheets, so that many of them are drawn at once.
sealed partial class Atlas
{
    const int SheetWidth = 1024, SheetHeight = 1024;

    /// <summary>Full sheets may take up this many times the area of the game's picture, or more if that much is visible at once.</summary>
    const int MostShared = 9;

    const int FramesBetweenMoves = 10;

    /// <summary>Surfaces of discarded sheets, kept for reuse: without a graphics card, a discarded surface may stay in memory for minutes.</summary>
    readonly Stack<SKSurface> emptied = [];

    /// <summary>Copies a part of an image to a sheet with room for it.</summary>
    AtlasPlace Share(Artwork art, int step, SKImage from, SKRectI pixels, SKRect part, float scale)
    {
        var corner = default(SKPointI?);
        var sheet = sheets.FindLast(s => s.IsShared && (corner = s.Add(from, pixels)) != null);
        if (sheet == null)
        {
            sheets.Add(sheet = new AtlasSheet(this, emptied.TryPop(out var surface) ? surface : NewSurface(), SheetWidth, SheetHeight));
            corner = sheet.Add(from, pixels);
        }
        sheet.Guests.Add(new AtlasGuest(new(art), step, SKRectI.Create(corner!.Value, pixels.Size)));
        return art.Places[step] = new AtlasPlace(sheet, corner.Value, part, scale);
    }

    /// <summary>Sheets still hold drawings of earlier screens: frees the one with the least visible content by moving that to the others.</summary>
    void MoveTogether()
    {
        var (shared, least, emptiest) = (0L, long.MaxValue, default(AtlasSheet));
        var filling = sheets.FindLast(static s => s.IsShared);
        foreach (var sheet in sheets)
        {
            if (!sheet.IsShared || sheet == filling) continue;
            shared += sheet.Pixels;
            var seen = SeenPixels(sheet);
            if (seen < least) (least, emptiest) = (seen, sheet);
        }
        if (shared <= MostShared * PicturePixels || least > SheetWidth * SheetHeight / 2) return;
        sheets.Remove(emptiest!);
        foreach (var guest in emptiest!.Guests)
        {
            if (guest.PlaceOn(emptiest) is { } old && IsSeen(old) && guest.Art.TryGetTarget(out var art))
                Share(art, guest.Step, emptiest.Image, guest.Pixels, old.Part, old.Scale).LastUse = old.LastUse;
        }
        // The copies from it have to be finished before anything new is drawn there.
        gpu?.Flush();
        emptied.Push(emptiest.Leave());
    }

    SKSurface NewSurface() => gpu == null
        ? SKSurface.Create(new SKImageInfo(SheetWidth, SheetHeight))
        : SKSurface.Create(gpu, budgeted: false, new SKImageInfo(SheetWidth, SheetHeight, SKColorType.Rgba8888));

    long SeenPixels(AtlasSheet sheet)
    {
        var seen = 0L;
        foreach (var guest in sheet.Guests)
            if (guest.PlaceOn(sheet) is { } place && IsSeen(place))
                seen += guest.Pixels.Width * guest.Pixels.Height;
        return seen;
    }

    bool IsSeen(AtlasPlace place) => place.LastUse >= now - LongUnseen;
}
