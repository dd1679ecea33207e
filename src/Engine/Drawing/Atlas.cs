using SkiaSharp;

namespace Engine;

/// <summary>The pixels of a part of a drawing at one scale, on a sheet. What is too tall for one sheet goes on below.</summary>
sealed record AtlasPlace(AtlasSheet Sheet, SKPoint Corner, SKRect Part, float Scale, AtlasPlace? Below = null)
{
    /// <summary>Where a place of the drawing is on the sheet.</summary>
    public Vector2 ToSheet(float x, float y) => new(Corner.X + (x - Part.Left) * Scale, Corner.Y + (y - Part.Top) * Scale);
}

/// <summary>
/// Keeps drawings as pixels at the sizes at which they are seen: exactly at the plain size of a window, and in steps
/// of the square root of two beside it. Small ones share sheets, so that many of them are drawn at once.
/// </summary>
/// <param name="isPatient">Draws everything sharp at once, however long it takes.</param>
sealed class Atlas(GRContext? gpu, bool isPatient) : IDisposable
{
    public const int PlainStep = 5, Steps = 13;

    const int SheetSize = 2048, TextSheetSize = 1024, MostTextSheets = 4;
    const int LargestShared = 700, MostPixels = 50_000_000;

    /// <summary>Every graphics chip takes images of this size; taller drawings are cut.</summary>
    public const int LargestSheet = 4096;
    const int LongestSide = 2 * LargestSheet;

    /// <summary>Frames for which a window has to keep its size before drawings follow it.</summary>
    const int SteadyFrames = 10;

    readonly List<AtlasSheet> sheets = [], textSheets = [];
    float nextScale;
    int steady;
    long frame;

    public static bool IsLarge(SKSize size, float scale) => MathF.Max(size.Width, size.Height) * scale > LargestShared;

    /// <summary>Pixels of the target that a drawing's pixel takes where nothing scales it.</summary>
    public float PlainScale { get; private set; }

    /// <summary>The drawing as pixels of a scale or a little more; another size may stand in for some frames.</summary>
    public AtlasPlace Find(Artwork art, float scale)
    {
        var step = Math.Clamp((int)MathF.Ceiling(2 * MathF.Log2(scale / PlainScale) - 0.02f) + PlainStep, 0, Steps - 1);
        var place = PlaceOf(art, step);
        if (place == null || place.Scale != ScaleOf(step, art)) place = Renew(art, step);
        place.Sheet.LastUse = frame;
        return place;
    }

    /// <summary>Another thread draws what is missing; the game waits for it only when there is nothing at all to show.</summary>
    AtlasPlace Renew(Artwork art, int step)
    {
        var scale = ScaleOf(step, art);
        if (!isPatient && !art.IsReady(scale) && (Nearest(art, step) ?? AddReady(art, PlainStep)) is { } other)
        {
            DrawingAhead.Ask(art, scale);
            return other;
        }
        return art.Places[step] = Add(art, scale);
    }

    AtlasPlace? AddReady(Artwork art, int step)
    {
        var scale = ScaleOf(step, art);
        return art.IsReady(scale) ? art.Places[step] = Add(art, scale) : null;
    }

    /// <summary>Begins a frame: only now, while nothing is half drawn, old sheets are given up.</summary>
    public void NextFrame(float plainScale)
    {
        frame++;
        steady = plainScale == nextScale ? steady + 1 : 0;
        nextScale = plainScale;
        if (isPatient || PlainScale == 0 || steady == SteadyFrames) PlainScale = plainScale;
        if (textSheets.Count > MostTextSheets) GiveUp(textSheets, textSheets[0]);
        var total = 0L;
        foreach (var sheet in sheets) total += sheet.Pixels;
        while (total > MostPixels)
        {
            var oldest = sheets.MinBy(s => s.LastUse)!;
            if (oldest.LastUse >= frame - 2) break;
            total -= oldest.Pixels;
            GiveUp(sheets, oldest);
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

    float ScaleOf(int step, Artwork art)
    {
        var scale = step == PlainStep ? PlainScale : PlainScale * MathF.Pow(2, (step - PlainStep) / 2f);
        return MathF.Min(scale, MathF.Min(LargestSheet / art.Area.Width, LongestSide / art.Area.Height));
    }

    AtlasPlace Add(Artwork art, float scale)
    {
        var image = art.ToPixels(scale);
        var part = art.PartFor(scale);
        if (IsLarge(art.Area.Size, scale))
        {
            var alone = Cut(image, part, scale);
            sheets.Add(alone.Sheet);
            return alone;
        }
        var (among, size) = art.IsShortLived ? (textSheets, TextSheetSize) : (sheets, SheetSize);
        var sheet = among.FindLast(s => s.IsShared);
        if (sheet?.Add(image) is not { } corner)
        {
            among.Add(sheet = new AtlasSheet(this, gpu, size));
            corner = sheet.Add(image)!.Value;
        }
        image.Dispose();
        return new AtlasPlace(sheet, corner, part, scale);
    }

    /// <summary>Gives a large drawing a sheet of its own, or several below each other.</summary>
    AtlasPlace Cut(SKImage image, SKRect part, float scale)
    {
        if (image.Height <= LargestSheet) return new AtlasPlace(new AtlasSheet(this, gpu, image), default, part, scale);
        var cut = part.Top + LargestSheet / scale;
        var below = Cut(image.Subset(new SKRectI(0, LargestSheet, image.Width, image.Height)), part with { Top = cut }, scale);
        var top = image.Subset(new SKRectI(0, 0, image.Width, LargestSheet));
        image.Dispose();
        return new AtlasPlace(new AtlasSheet(this, gpu, top) { Below = below.Sheet }, default, part with { Bottom = cut }, scale, below);
    }

    static void GiveUp(List<AtlasSheet> among, AtlasSheet sheet)
    {
        among.Remove(sheet);
        sheet.Dispose();
    }

    public void Dispose()
    {
        foreach (var sheet in sheets) sheet.Dispose();
        foreach (var sheet in textSheets) sheet.Dispose();
    }
}
