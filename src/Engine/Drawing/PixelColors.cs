using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Greys and tints pixels as <see cref="ColorFilters"/> do, which takes Skia forty times as long without a graphics card.
/// </summary>
static class PixelColors
{
    /// <summary>Multiplies pixels by a colour and its alpha, and then greys them. Their number has to be a multiple of four.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Change(Span<uint> pixels, Color tint, float grey)
    {
        var (factors, otherFactors) = Channels(new SKColor(tint.Argb));
        // A full channel has to be 256, not 255.
        factors += factors >> 7;
        otherFactors += otherFactors >> 7;
        var (lights, otherLights) = Channels(new SKColor(76, 150, 30));
        var greyness = Vector128.Create((ushort)MathF.Round(grey * 256));
        var colors = Vector128.Create(0x0000FFFFu).AsUInt16();
        foreach (ref var four in MemoryMarshal.Cast<uint, Vector128<ushort>>(pixels))
        {
            var (pair, other) = Split(four);
            pair = Rounded(pair * factors);
            other = Rounded(other * otherFactors);
            if (grey > 0)
            {
                var sums = (pair * lights + (other * otherLights & colors)).AsUInt32();
                var light = Rounded((sums + (sums << 16 | sums >> 16)).AsUInt16());
                pair = Mix(pair, light, greyness);
                other = Mix(other, light, greyness & colors);
            }
            four = pair | other << 8;
        }
    }

    /// <summary>Interpolates between two sets of colours; the weight is in 256ths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector128<ushort> Mix(Vector128<ushort> from, Vector128<ushort> to, Vector128<ushort> weight) =>
        Rounded((from << 8) + (to - from) * weight);

    /// <summary>Interpolates between two sets of four pixels; the weight is in 256ths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector128<uint> MixPixels(Vector128<uint> from, Vector128<uint> to, Vector128<ushort> weight)
    {
        var (pair, other) = Split(from.AsUInt16());
        var (toPair, toOther) = Split(to.AsUInt16());
        return (Mix(pair, toPair, weight) | Mix(other, toOther, weight) << 8).AsUInt32();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<ushort> Rounded(Vector128<ushort> products) => products + Vector128.Create((ushort)128) >> 8;

    /// <summary>Splits pixels into red and blue, and into green and alpha.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static (Vector128<ushort>, Vector128<ushort>) Split(Vector128<ushort> pixels) => (pixels & Vector128.Create((ushort)255), pixels >> 8);

    static (Vector128<ushort>, Vector128<ushort>) Channels(SKColor color) =>
        Split(Vector128.Create((uint)SKPMColor.PreMultiply(color)).AsUInt16());
}
