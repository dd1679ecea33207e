using SkiaSharp;

namespace Engine;

/// <summary>A part of a sheet as it appears in an area of the target: transformed, tinted and greyed.</summary>
readonly record struct SheetView(SKPixmap Sheet, SKRect Part, Matrix3x2 ToSheet, SKRectI Area, Color Tint, float Grey)
{
    const int PixelsPerVector = 4;

    /// <summary>Pixels per row, with room for one that is written past the end; a multiple of the vector size.</summary>
    public int Stride => (Area.Width / PixelsPerVector + 1) * PixelsPerVector;

    /// <summary>Fills rows of the area, starting with the given one.</summary>
    public void Fill(Span<uint> rows, int first)
    {
        var sampler = new SheetSampler(Sheet, Part, ToSheet);
        for (var y = 0; y * Stride < rows.Length; y++)
            sampler.Fill(rows.Slice(y * Stride, Area.Width + 1), Area.Left, Area.Top + first + y);
        if (Grey > 0 || Tint != Color.White) PixelColors.Change(rows, Tint, Grey);
    }
}
