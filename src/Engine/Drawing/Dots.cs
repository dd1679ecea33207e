using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Fills the dots of background that remain where the outlines of letters nearly meet; they would look like dirt.</summary>
static class Dots
{
    /// <summary>Fills every enclosed spot of at most the given number of pixels.</summary>
    public static void Fill(Span<byte> image, int width, float maxPixels, uint color)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(image);
        var spot = new List<(int Index, uint Previous)>();
        ReadOnlySpan<int> neighbours = [-1, 1, -width, width];
        for (var i = width; i < pixels.Length; i++)
        {
            // Every spot begins with a row that is closed on both sides and above.
            if (!IsTranslucent(pixels, i) || IsTranslucent(pixels, i - 1)) continue;
            var end = i;
            while (IsTranslucent(pixels, end) && !IsTranslucent(pixels, end - width)) end++;
            if (IsTranslucent(pixels, end)) continue;

            spot.Clear();
            FillPixel(i, pixels);
            for (var next = 0; next < spot.Count && spot.Count <= maxPixels; next++)
            {
                foreach (var offset in neighbours) FillPixel(spot[next].Index + offset, pixels);
            }
            // A larger spot isn't a dot, so its pixels are restored.
            if (spot.Count <= maxPixels) continue;
            foreach (var (index, previous) in spot) pixels[index] = previous;
        }

        void FillPixel(int index, Span<uint> pixels)
        {
            if (!IsTranslucent(pixels, index)) return;
            spot.Add((index, pixels[index]));
            pixels[index] = color;
        }
    }

    static bool IsTranslucent(Span<uint> pixels, int index) => (uint)index < pixels.Length && pixels[index] >> 24 != 255;
}
