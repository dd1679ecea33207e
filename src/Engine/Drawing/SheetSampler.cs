using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws a transformed part of a sheet, one row of the target at a time. Without a graphics card, Skia takes several times as long.
/// </summary>
readonly unsafe ref struct SheetSampler(SKPixmap sheet, SKRect part, Matrix3x2 toSheet)
{
    /// <summary>
    /// Centre of a pixel; just below a half, so that a pixel whose centre lies exactly on an edge goes to the same side as in Skia.
    /// </summary>
    public const float PixelCenter = 0.499f;

    /// <summary>Number of fractional bits of a position on the sheet, which is a fixed-point number.</summary>
    const int Bits = 16;

    /// <summary>Number of fractional bits that interpolation ignores.</summary>
    const int LowerBits = 8;

    /// <summary>The distance between two pixels of the sheet, as a fixed-point number.</summary>
    const int One = 1 << Bits;

    readonly uint* pixels = (uint*)sheet.GetPixels();
    readonly int stride = sheet.RowBytes / sizeof(uint), width = sheet.Width, height = sheet.Height;

    /// <summary>Horizontal step on the sheet from one pixel of the target's row to the next.</summary>
    readonly int across = (int)MathF.Round(toSheet.M11 * One);

    /// <summary>Vertical step on the sheet from one pixel of the target's row to the next.</summary>
    readonly int down = (int)MathF.Round(toSheet.M12 * One);

    /// <summary>
    /// Fills a row, starting at a pixel of the target. Pixels are written in pairs, so the row's last one is only spare room.
    /// </summary>
    public void Fill(Span<uint> row, int left, int top)
    {
        var start = Vector2.Transform(new Vector2(left + PixelCenter, top + PixelCenter), toSheet);
        var first = 0;
        var end = row.Length - 1;
        Narrow(ref first, ref end, start.X, toSheet.M11, part.Left, part.Right);
        Narrow(ref first, ref end, start.Y, toSheet.M12, part.Top, part.Bottom);
        if (end > first)
        {
            // Measured from the centre of the sheet's first pixel.
            var u = ToFixed(start.X + first * toSheet.M11 - 0.5f);
            var v = ToFixed(start.Y + first * toSheet.M12 - 0.5f);
            fixed (uint* target = row[first..])
            {
                if (down == 0) FillLevel(target, end - first, u, v);
                else FillSlanted(target, end - first, u, v);
            }
        }
        row[..first].Clear();
        row[end..].Clear();
    }

    /// <summary>
    /// Fills a row parallel to the sheet's rows: the two around it are mixed into one line, and then neighbours in that line.
    /// </summary>
    [SkipLocalsInit]
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void FillLevel(uint* target, int count, int u, int v)
    {
        var line = stackalloc uint[Atlas.MaxSheetSize + 2];
        var last = u + (count - 1) * across;
        // The line has an extra pixel at each end, since the sheet's outer pixels reach half a pixel beyond their centres.
        var from = Math.Max(Math.Min(u, last) >> Bits, -1);
        var to = Math.Min((Math.Max(u, last) >> Bits) + 1, width);
        var inner = Math.Max(from, 0);
        var length = Math.Min(to, width - 1) - inner + 1;

        v = Clamp(v, (height - 1) * One - 1);
        var upper = pixels + (v >> Bits) * stride + inner;
        Mix(upper, upper + stride, v, line + inner - from, length);
        if (from < 0) line[0] = line[1];
        if (to == width) line[to - from] = line[to - from - 1];

        var step = across;
        var max = (to - from) * One - 1;
        u -= from * One;
        // Many lines have a single colour, especially where a sprite is stretched between its borders.
        if (!new ReadOnlySpan<uint>(line, to - from + 1).ContainsAnyExcept(*line))
        {
            new Span<uint>(target, count).Fill(*line);
        }
        else if (step == One)
        {
            Mix(line + (u >> Bits), line + (u >> Bits) + 1, u, target, count);
        }
        else
        {
            for (var x = 0; x < count; x += 2, u += 2 * step)
            {
                var u0 = Clamp(u, max);
                var u1 = Clamp(u + step, max);
                *(ulong*)(target + x) = MixPairs(Pair(line + (u0 >> Bits)), Pair(line + (u1 >> Bits)), u0, u1);
            }
        }
    }

    /// <summary>Fills a row at an angle to those of the sheet: each pixel is mixed from four.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void FillSlanted(uint* target, int count, int u, int v)
    {
        // Copies of the fields, which would have to be read again after each write to the target.
        var sheetPixels = pixels;
        var sheetStride = stride;
        var stepU = across;
        var stepV = down;
        var maxU = (width - 1) * One - 1;
        var maxV = (height - 1) * One - 1;
        for (var x = 0; x < count; x += 2, u += 2 * stepU, v += 2 * stepV)
        {
            var u0 = Clamp(u, maxU);
            var u1 = Clamp(u + stepU, maxU);
            var first = Column(sheetPixels, sheetStride, u0, Clamp(v, maxV));
            var second = Column(sheetPixels, sheetStride, u1, Clamp(v + stepV, maxV));
            *(ulong*)(target + x) = MixPairs(first, second, u0, u1);
        }
    }

    /// <summary>Returns the colours left and right of a position, each mixed from those above and below it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<ushort> Column(uint* pixels, int stride, int u, int v)
    {
        var upper = pixels + (v >> Bits) * stride + (u >> Bits);
        return PixelColors.Mix(Pair(upper), Pair(upper + stride), WeightAt(v));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<ushort> Pair(uint* pixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(*(ulong*)pixels).AsByte());

    /// <summary>Returns two pixels, each mixed from a pair.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static ulong MixPairs(Vector128<ushort> first, Vector128<ushort> second, int u0, int u1)
    {
        // Multiplying a weight by this repeats it for each of a pixel's four channels.
        const ulong repeated = 0x0001000100010001;
        var a = first.AsDouble();
        var b = second.AsDouble();
        var left = Vector128.Create(a[0], b[0]).AsUInt16();
        var right = Vector128.Create(a[1], b[1]).AsUInt16();
        var weights = Vector128.Create((byte)(u0 >> LowerBits) * repeated, (byte)(u1 >> LowerBits) * repeated).AsUInt16();
        var mixed = PixelColors.Mix(left, right, weights);
        return Vector128.Narrow(mixed, mixed).AsUInt64()[0];
    }

    /// <summary>Mixes the pixels of a line with those of another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Mix(uint* first, uint* second, int position, uint* target, int count)
    {
        var weight = WeightAt(position);
        if (weight == default)
        {
            new ReadOnlySpan<uint>(first, count).CopyTo(new Span<uint>(target, count));
            return;
        }
        var x = 0;
        for (; x <= count - 4; x += 4)
            PixelColors.MixPixels(Vector128.Load(first + x), Vector128.Load(second + x), weight).Store(target + x);
        for (; x < count; x++)
            target[x] = PixelColors.MixPixels(Vector128.CreateScalar(first[x]), Vector128.CreateScalar(second[x]), weight)[0];
    }

    /// <summary>Returns the fractional part of a position, in 256ths, as the weight of the next pixel.</summary>
    static Vector128<ushort> WeightAt(int position) => Vector128.Create((ushort)(byte)(position >> LowerBits));

    static int ToFixed(float position) => (int)MathF.Round(position * (One >> LowerBits)) << LowerBits;

    static int Clamp(int position, int max) => Math.Max(Math.Min(position, max), 0);

    /// <summary>Narrows a row to the pixels between two limits.</summary>
    static void Narrow(ref int first, ref int end, float start, float step, float low, float high)
    {
        if (step == 0) step = 1e-9f;
        var a = (low - start) / step;
        var b = (high - start) / step;
        first = (int)Math.Clamp(MathF.Ceiling(MathF.Min(a, b)), first, end);
        end = (int)Math.Clamp(MathF.Ceiling(MathF.Max(a, b)), first, end);
    }
}
