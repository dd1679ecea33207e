using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>A word's glyphs and their places, measured in ems.</summary>
sealed record GlyphRun(ushort[] Glyphs, SKPoint[] Places, float Width);

/// <summary>One weight of the game's typeface, with the words that were shaped in it.</summary>
sealed class FontFace
{
    const float ShapingSize = 100;
    const int MostWords = 5000;

    /// <summary>In ems: from one line to the next, and from the top of a line to its baseline, so that capitals stand in its middle.</summary>
    public const float LineHeight = 1.26f, Baseline = 0.985f;

    static readonly Lazy<FontFace> medium = new(() => new("font/PimbrelRound-Medium.ttf")), bold = new(() => new("font/PimbrelRound-Bold.ttf"));

    readonly SKTypeface typeface;
    readonly SKShaper shaper;
    readonly SKFont shapingFont;
    readonly Dictionary<string, GlyphRun> words = [];

    FontFace(string path)
    {
        typeface = Load(path);
        shaper = new SKShaper(typeface);
        shapingFont = NewFont(ShapingSize);
    }

    public static FontFace Of(TextStyle style) => (style.Bold ? bold : medium).Value;

    public SKFont NewFont(float size) => new(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    public GlyphRun Shape(string word)
    {
        lock (words)
        {
            if (words.TryGetValue(word, out var known)) return known;
            if (words.Count >= MostWords) words.Clear();
            var shaped = shaper.Shape(word, shapingFont);
            var glyphs = Array.ConvertAll(shaped.Codepoints, c => (ushort)c);
            var places = Array.ConvertAll(shaped.Points, p => new SKPoint(p.X / ShapingSize, p.Y / ShapingSize));
            return words[word] = new GlyphRun(glyphs, places, shaped.Width / ShapingSize);
        }
    }

    static SKTypeface Load(string path)
    {
        if (SKTypeface.FromFile(Path.Combine(Assets.Root, path)) is { } found) return found;
        Log.Error($"there is no typeface at {path}; the system's own stands in");
        return SKTypeface.Default;
    }
}
