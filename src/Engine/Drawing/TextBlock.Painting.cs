using SkiaSharp;

namespace Engine;

public sealed partial class TextBlock
{
    /// <summary>Paints shadow, outline and letters from the upper left corner, y down.</summary>
    internal void Paint(SKCanvas canvas, Color tint)
    {
        using var font = FontFace.Of(Style).NewFont(Style.Size);
        using var builder = new SKTextBlobBuilder();
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (Style.Shadow != default)
        {
            Stroked(paint, 2 * Style.Outline);
            canvas.Translate(Style.Shadow.X, -Style.Shadow.Y);
            PaintWords(_ => Style.ShadowColor);
            canvas.Translate(-Style.Shadow.X, Style.Shadow.Y);
        }
        if (Style.Outline > 0)
        {
            Stroked(paint, 2 * Style.Outline);
            PaintWords(_ => Style.OutlineColor);
        }
        Stroked(paint, 0);
        PaintWords(word => word.Color ?? tint with { A = 1 });

        void PaintWords(Func<PlacedWord, Color> colour)
        {
            foreach (var word in Words)
            {
                builder.AddPositionedRun(word.Glyphs.Glyphs, font, Array.ConvertAll(word.Glyphs.Places, p => new SKPoint(p.X * Style.Size, p.Y * Style.Size)));
                using var blob = builder.Build();
                var color = colour(word);
                paint.Color = new SKColor((color with { A = color.A * tint.A }).Argb);
                canvas.DrawText(blob, word.Place.X, word.Place.Y, paint);
            }
        }
    }

    static void Stroked(SKPaint paint, float width)
    {
        paint.Style = width > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        paint.StrokeWidth = width;
    }
}
