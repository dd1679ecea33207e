using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>A word's glyphs and their positions, measured in ems.</summary>
sealed record GlyphRun(ushort[] Glyphs, SKPoint[] Positions, float Width);

/// <summary>One weight of the game's typeface, with a cache of shaped words.</summary>
sealed class FontFace
{
    /// <summary>Distance between lines, in ems.</summary>
    public const float LineHeight = 1.26f;

    /// <summary>Distance in ems from a line's top to its baseline, which centres capitals vertically.</summary>
    public const float Baseline = 0.985f;

    const float ShapingSize = 100;
    const int MaxWords = 5000;
    const string MediumFile = "font/PimbrelRound-Medium.ttf", BoldFile = "font/PimbrelRound-Bold.ttf";

    static readonly Lazy<FontFace> medium = new(() => new(MediumFile, BoldFile)), bold = new(() => new(BoldFile, MediumFile));

    readonly SKTypeface typeface;
    readonly SKShaper? shaper;
    readonly SKFont shapingFont;
    readonly Dictionary<string, GlyphRun> words = [];

    FontFace(string path, string otherWeight)
    {
        typeface = Load(path) ?? Load(otherWeight) ?? SKTypeface.Default;
        using var file = typeface.OpenStream();
        if (file != null) shaper = new SKShaper(typeface);
        else Log.Error("no font found; texts are invisible");
        shapingFont = NewFont(ShapingSize);
    }

    public static FontFace Of(TextStyle style) => (style.Bold ? bold : medium).Value;

    public SKFont NewFont(float size) =>
        new(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    public GlyphRun Shape(string word)
    {
        lock (words)
        {
            if (words.TryGetValue(word, out var cached)) return cached;
            if (words.Count >= MaxWords) words.Clear();
            // Without a font, texts are invisible, but take up about as much room.
            if (shaper == null) return new GlyphRun([], [], word.Length * 0.5f);
            var shaped = shaper.Shape(word, shapingFont);
            var glyphs = Array.ConvertAll(shaped.Codepoints, c => (ushort)c);
            var positions = Array.ConvertAll(shaped.Points, p => new SKPoint(p.X / ShapingSize, p.Y / ShapingSize));
            var run = new GlyphRun(glyphs, positions, shaped.Width / ShapingSize);
            words[word] = run;
            return run;
        }
    }

    static SKTypeface? Load(string path)
    {
        var found = SKTypeface.FromFile(Path.Combine(Assets.Root, path));
        if (found == null) Log.Warn($"font not found: {path}; using a fallback");
        return found;
    }
}
