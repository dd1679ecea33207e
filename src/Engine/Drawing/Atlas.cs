using System.Diagnostics;
using SkiaSharp;

namespace Engine;

/// <summary>The pixels of a part of a drawing at one scale, on a sheet.</summary>
sealed record AtlasPlace(AtlasSheet Sheet, SKPoint Corner, SKRect Part, float Scale)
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
    const int LargestShared = 700, LongestSide = 8192, MostPixels = 50_000_000;

    /// <summary>Frames for which a window has to keep its size before drawings follow it.</summary>
    const int SteadyFrames = 10;

    /// <summary>Time in a frame for making drawings sharper that are already there at another size.</summary>
    static readonly TimeSpan sharpening = TimeSpan.FromMilliseconds(4);

    readonly List<AtlasSheet> sheets = [], textSheets = [];
    float nextScale;
    int steady;
    long frame;
    TimeSpan spent;

    public static bool IsLarge(SKSize size, float scale) => MathF.Max(size.Width, size.Height) * scale > LargestShared;

    /// <summary>Pixels of the target that a drawing's pixel takes where nothing scales it.</summary>
    public float PlainScale { get; private set; }

    /// <summary>The drawing as pixels of a scale or a little more; for a few frames perhaps of another, when much is asked for at once.</summary>
    public AtlasPlace Find(Artwork art, float scale)
    {
        var step = Math.Clamp((int)MathF.Ceiling(2 * MathF.Log2(scale / PlainScale) - 0.02f) + PlainStep, 0, Steps - 1);
        var wanted = ScaleOf(step, art);
        var place = art.Places[step];
        if (place?.Sheet.Owner != this) place = null;
        if (place?.Scale != wanted)
        {
            place ??= isPatient ? null : Nearest(art, step);
            if (place == null || isPatient || spent < sharpening)
            {
                var start = Stopwatch.GetTimestamp();
                art.Places[step] = place = Add(art, wanted);
                spent += Stopwatch.GetElapsedTime(start);
            }
        }
        place.Sheet.LastUse = frame;
        return place;
    }

    /// <summary>Begins a frame: only now, while nothing is half drawn, old sheets are given up.</summary>
    public void NextFrame(float plainScale)
    {
        frame++;
        spent = TimeSpan.Zero;
        steady = plainScale == nextScale ? steady + 1 : 0;
        nextScale = plainScale;
        if (isPatient || PlainScale == 0 || steady == SteadyFrames) PlainScale = plainScale;
        if (textSheets.Count > MostTextSheets) GiveUp(textSheets, textSheets[0]);
        var total = 0L;
        foreach (var sheet in sheets) total += sheet.Width * sheet.Height;
        while (total > MostPixels)
        {
            var oldest = sheets.MinBy(s => s.LastUse)!;
            if (oldest.LastUse >= frame - 2) break;
            total -= oldest.Width * oldest.Height;
            GiveUp(sheets, oldest);
        }
    }

    AtlasPlace? Nearest(Artwork art, int step)
    {
        for (var away = 1; away < Steps; away++)
        {
            if (step + away < Steps && art.Places[step + away] is { } larger && larger.Sheet.Owner == this) return larger;
            if (step - away >= 0 && art.Places[step - away] is { } smaller && smaller.Sheet.Owner == this) return smaller;
        }
        return null;
    }

    float ScaleOf(int step, Artwork art)
    {
        var scale = step == PlainStep ? PlainScale : PlainScale * MathF.Pow(2, (step - PlainStep) / 2f);
        return MathF.Min(scale, LongestSide / MathF.Max(art.Area.Width, art.Area.Height));
    }

    AtlasPlace Add(Artwork art, float scale)
    {
        var image = art.ToPixels(scale);
        var part = art.PartFor(scale);
        if (IsLarge(art.Area.Size, scale))
        {
            var own = new AtlasSheet(this, gpu, image);
            sheets.Add(own);
            return new AtlasPlace(own, default, part, scale);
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
