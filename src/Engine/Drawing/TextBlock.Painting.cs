using SkiaSharp;

namespace Engine;

public sealed partial class TextBlock
{
    const int MostColours = 4;

    /// <summary>Largest dot to fill, as a fraction of the size squared: as large as the opening of a C that the next letter closes.</summary>
    const float LargestDot = 0.08f;

    readonly List<(uint Color, Artwork Art)> artworks = [];

    /// <summary>Returns the drawing of the text in a colour, with its upper left corner at (0, 0).</summary>
    internal Artwork ArtworkIn(Color color)
    {
        var key = (color with { A = 1 }).Argb;
        foreach (var (known, art) in artworks)
            if (known == key)
                return art;
        if (artworks.Count == MostColours) artworks.RemoveAt(0);
        var drawn = Draw(new SKColor(key));
        artworks.Add((key, drawn));
        return drawn;
    }

    Artwork Draw(SKColor color)
    {
        var space = Style.Size * 0.2f + Style.Outline;
        var area = new SKRect(
            -space + MathF.Min(0, Style.Shadow.X), -space + MathF.Min(0, -Style.Shadow.Y),
            Size.X + space + MathF.Max(0, Style.Shadow.X), Size.Y + space + MathF.Max(0, -Style.Shadow.Y));
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        using var font = FontFace.Of(Style).NewFont(Style.Size);
        using var letters = new SKPaint { IsAntialias = true };
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 2 * Style.Outline };
        if (Style.Shadow != default)
        {
            line.Color = new SKColor(Style.ShadowColor.Argb);
            Draw(canvas, font, line, new SKPoint(Style.Shadow.X, -Style.Shadow.Y));
        }
        if (Style.Outline > 0)
        {
            line.Color = new SKColor(Style.OutlineColor.Argb);
            Draw(canvas, font, line);
        }
        letters.Color = color;
        Draw(canvas, font, letters, withOwnColours: true);
        var largestDot = Style.Outline > 0 ? LargestDot * Style.Size * Style.Size : 0;
        return new Artwork(recorder.EndRecording(), area, area) { IsShortLived = true, Dots = (line.Color, largestDot) };
    }

    void Draw(SKCanvas canvas, SKFont font, SKPaint paint, SKPoint offset = default, bool withOwnColours = false)
    {
        using var builder = new SKTextBlobBuilder();
        var color = paint.Color;
        foreach (var word in Words)
        {
            if (word.Glyphs.Glyphs.Length == 0) continue;
            builder.AddPositionedRun(word.Glyphs.Glyphs, font, Array.ConvertAll(word.Glyphs.Places, p => new SKPoint(p.X * Style.Size, p.Y * Style.Size)));
            using var blob = builder.Build();
            if (withOwnColours) paint.Color = word.Color is { } own ? new SKColor(own.Argb) : color;
            canvas.DrawText(blob, word.Place.X + offset.X, word.Place.Y + offset.Y, paint);
        }
    }
}
