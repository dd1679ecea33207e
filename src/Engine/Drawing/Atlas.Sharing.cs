using SkiaSharp;

namespace Engine;

// Small drawings share sheets, so that many of them are drawn at once.
sealed partial class Atlas
{
    const int SheetWidth = 1024, SheetHeight = 1024;

    /// <summary>Full sheets together are as large as so many pictures of the game, unless more is seen at a time.</summary>
    const int MostShared = 9;

    const int FramesBetweenMoves = 10;

    /// <summary>Surfaces of sheets that were given up wait for the next ones: where no graphics card draws, one that is thrown away may stay in memory for minutes.</summary>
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

    /// <summary>Of the screens that were left, sheets keep drawings that nobody sees any more: what is still seen on the emptiest sheet moves to the others.</summary>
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
        // What was copied from it has to arrive before anything new is drawn there.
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
