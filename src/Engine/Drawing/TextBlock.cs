using SkiaSharp;

namespace Engine;

/// <summary>Horizontal alignment of a text.</summary>
public enum Align { Left, Center, Right }

/// <summary>The style of a text. Styles are compared by value, so that equal texts in equal styles share one layout.</summary>
public sealed record TextStyle
{
    /// <summary>Whether the text is bold, as on buttons and in titles and numbers; longer texts use the medium weight.</summary>
    public bool Bold { get; init; } = true;
    public float Size { get; init; } = 40;
    public Align Align { get; init; } = Align.Center;

    /// <summary>Width of the line around the letters, in pixels.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; } = Color.Hex("#3B2140");
    public Vector2 Shadow { get; init; }
    public Color ShadowColor { get; init; } = Color.Hex("#3B214066");
    public float LineSpacing { get; init; } = 1;
}

/// <summary>A text laid out in lines, ready to be drawn any number of times.</summary>
public sealed class TextBlock
{
    const int MaxBlocks = 1000;
    const int MaxColors = 4;

    /// <summary>
    /// Area of the largest gap between outlines that is filled, as a fraction of the font size squared.
    /// The opening of a C that the next letter closes is about as large.
    /// </summary>
    const float LargestDot = 0.08f;

    static readonly Dictionary<(string, TextStyle, float), TextBlock> blocks = [];

    readonly List<(uint Color, Artwork Art)> artworks = [];

    public required TextStyle Style { get; init; }

    /// <summary>Size of the laid-out text.</summary>
    public Vector2 Size { get; internal init; }

    /// <summary>The words from the first to the last, placed in pixels from the upper left corner, y down.</summary>
    internal IReadOnlyList<PlacedWord> Words { get; init; } = [];

    /// <summary>
    /// Lays out a text in lines; a wrap width of 0 turns wrapping off. Parts of it can be coloured with
    /// &lt;color=#RRGGBB&gt; and &lt;/color&gt;. The same text in the same style is laid out only once.
    /// </summary>
    public static TextBlock Of(string text, TextStyle style, float wrapWidth = 0)
    {
        lock (blocks)
        {
            if (blocks.TryGetValue((text, style, wrapWidth), out var cached)) return cached;
            if (blocks.Count >= MaxBlocks) blocks.Clear();
            var block = new TextLayout(style).LayOut(text, wrapWidth);
            blocks[(text, style, wrapWidth)] = block;
            return block;
        }
    }

    /// <summary>Returns the drawing of the text in a colour, with its upper left corner at (0, 0).</summary>
    internal Artwork ArtworkIn(Color color)
    {
        var key = (color with { A = 1 }).Argb;
        foreach (var (cachedKey, art) in artworks)
        {
            if (cachedKey == key)
                return art;
        }
        if (artworks.Count == MaxColors) artworks.RemoveAt(0);
        var artwork = Draw(new SKColor(key));
        artworks.Add((key, artwork));
        return artwork;
    }

    Artwork Draw(SKColor color)
    {
        var margin = Style.Size * 0.2f + Style.Outline;
        var area = new SKRect(
            -margin + MathF.Min(0, Style.Shadow.X), -margin + MathF.Min(0, -Style.Shadow.Y),
            Size.X + margin + MathF.Max(0, Style.Shadow.X), Size.Y + margin + MathF.Max(0, -Style.Shadow.Y));
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(area);
        using var font = FontFace.Of(Style).NewFont(Style.Size);
        using var fill = new SKPaint { IsAntialias = true };
        using var stroke = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = 2 * Style.Outline,
        };

        if (Style.Shadow != default)
        {
            stroke.Color = new SKColor(Style.ShadowColor.Argb);
            Draw(canvas, font, stroke, new SKPoint(Style.Shadow.X, -Style.Shadow.Y));
        }
        if (Style.Outline > 0)
        {
            stroke.Color = new SKColor(Style.OutlineColor.Argb);
            Draw(canvas, font, stroke);
        }
        fill.Color = color;
        Draw(canvas, font, fill, withOwnColors: true);

        var largestDot = Style.Outline > 0 ? LargestDot * Style.Size * Style.Size : 0;
        return new Artwork(recorder.EndRecording(), area, area) { IsShortLived = true, Dots = (stroke.Color, largestDot) };
    }

    void Draw(SKCanvas canvas, SKFont font, SKPaint paint, SKPoint offset = default, bool withOwnColors = false)
    {
        using var builder = new SKTextBlobBuilder();
        var color = paint.Color;
        foreach (var word in Words)
        {
            if (word.Glyphs.Glyphs.Length == 0) continue;
            builder.AddPositionedRun(word.Glyphs.Glyphs, font,
                Array.ConvertAll(word.Glyphs.Positions, p => new SKPoint(p.X * Style.Size, p.Y * Style.Size)));
            using var blob = builder.Build();
            if (withOwnColors) paint.Color = word.Color is { } own ? new SKColor(own.Argb) : color;
            canvas.DrawText(blob, word.Position.X + offset.X, word.Position.Y + offset.Y, paint);
        }
    }
}
