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
    /// <summary>Multiplies pixels by a colour and its alpha, and then greys them. Their number must be a multiple of four.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Change(Span<uint> pixels, Color tint, float grey)
    {
        var (redBlueTint, greenAlphaTint) = Channels(new SKColor(tint.Argb));
        // A full channel has to be 256, not 255.
        redBlueTint += redBlueTint >> 7;
        greenAlphaTint += greenAlphaTint >> 7;

        // How bright red, green and blue look to the eye, in 256ths.
        var (redBlueWeights, greenAlphaWeights) = Channels(new SKColor(76, 150, 30));
        var greyness = Vector128.Create((ushort)MathF.Round(grey * 256));
        // Alpha neither counts as light nor is greyed.
        var greenOnly = Vector128.Create(0x0000FFFFu).AsUInt16();

        foreach (ref var four in MemoryMarshal.Cast<uint, Vector128<ushort>>(pixels))
        {
            var (redBlue, greenAlpha) = Split(four);
            redBlue = Rounded(redBlue * redBlueTint);
            greenAlpha = Rounded(greenAlpha * greenAlphaTint);
            if (grey > 0)
            {
                var sums = (redBlue * redBlueWeights + (greenAlpha * greenAlphaWeights & greenOnly)).AsUInt32();
                var light = Rounded((sums + (sums << 16 | sums >> 16)).AsUInt16());
                redBlue = Mix(redBlue, light, greyness);
                greenAlpha = Mix(greenAlpha, light, greyness & greenOnly);
            }
            four = redBlue | greenAlpha << 8;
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
        var (redBlue, greenAlpha) = Split(from.AsUInt16());
        var (toRedBlue, toGreenAlpha) = Split(to.AsUInt16());
        return (Mix(redBlue, toRedBlue, weight) | Mix(greenAlpha, toGreenAlpha, weight) << 8).AsUInt32();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<ushort> Rounded(Vector128<ushort> products) => products + Vector128.Create((ushort)128) >> 8;

    /// <summary>Splits pixels into red and blue, and into green and alpha.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static (Vector128<ushort>, Vector128<ushort>) Split(Vector128<ushort> pixels) => (pixels & Vector128.Create((ushort)255), pixels >> 8);

    static (Vector128<ushort>, Vector128<ushort>) Channels(SKColor color) =>
        Split(Vector128.Create((uint)SKPMColor.PreMultiply(color)).AsUInt16());
}
