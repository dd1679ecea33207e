namespace Engine;

public sealed partial class TextBlock
{
    const int MaxBlocks = 1000;

    static readonly Dictionary<(string, TextStyle, float), TextBlock> blocks = [];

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
            return blocks[(text, style, wrapWidth)] = new TextLayout(style).LayOut(text, wrapWidth);
        }
    }

    /// <summary>The words from the first to the last, placed in pixels from the upper left corner, y down.</summary>
    internal IReadOnlyList<PlacedWord> Words { get; init; } = [];
}
