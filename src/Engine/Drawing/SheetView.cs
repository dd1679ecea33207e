using SkiaSharp;

namespace Engine;

/// <summary>What an area of the target shows of a part of a sheet, in other colours if need be.</summary>
readonly record struct SheetView(SKPixmap Sheet, SKRect Part, Matrix3x2 ToSheet, SKRectI Area, Color Tint, float Grey)
{
    /// <summary>Pixels of a row, and room for those that are written beside it; whole vectors of them.</summary>
    public int Stride => Area.Width + 4 & ~3;

    /// <summary>Fills rows of the area from one on.</summary>
    public void Fill(Span<uint> rows, int first)
    {
        var turntable = new Turntable(Sheet, Part, ToSheet);
        for (var y = 0; y * Stride < rows.Length; y++) turntable.Fill(rows.Slice(y * Stride, Area.Width + 1), Area.Left, Area.Top + first + y);
        if (Grey > 0 || Tint != Color.White) PixelColors.Change(rows, Tint, Grey);
    }
}
