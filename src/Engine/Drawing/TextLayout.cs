namespace Engine;

/// <summary>A word, or the part of one with its own colour, and its position.</summary>
readonly record struct PlacedWord(GlyphRun Glyphs, Vector2 Position, Color? Color);

/// <summary>Breaks a text into lines of about the same width, and aligns them.</summary>
sealed class TextLayout(TextStyle style)
{
    /// <summary>Steps of the binary search for the narrowest width that needs no additional line.</summary>
    const int SearchSteps = 6;

    readonly FontFace face = FontFace.Of(style);
    readonly List<PlacedWord> parts = [];
    readonly List<Word> words = [];
    readonly List<(int End, float Width)> lines = [];
    float wordWidth, gap;
    bool beginsLine = true;

    bool IsInWord => parts.Count > (words.Count == 0 ? 0 : words[^1].End);

    public TextBlock LayOut(string text, float wrapWidth)
    {
        foreach (var (part, color) in SplitByColor(text)) Add(part, color);
        if (IsInWord || beginsLine) EndWord();
        if (wrapWidth > 0) BreakEvenly(wrapWidth / style.Size);
        else Break(float.MaxValue);
        var width = lines.Max(l => l.Width);
        PositionWords(width);
        var height = FontFace.LineHeight * (1 + (lines.Count - 1) * style.LineSpacing);
        return new TextBlock { Style = style, Words = parts, Size = new Vector2(width, height) * style.Size };
    }

    void Add(string text, Color? color)
    {
        var i = 0;
        while (i < text.Length)
        {
            if (text[i] == ' ')
            {
                if (IsInWord) EndWord();
                gap += face.Shape(" ").Width;
                i++;
            }
            else if (text[i] == '\n')
            {
                if (IsInWord || beginsLine) EndWord();
                gap = 0;
                beginsLine = true;
                i++;
            }
            else
            {
                var end = text.AsSpan(i).IndexOfAny(' ', '\n');
                end = end < 0 ? text.Length : i + end;
                var run = face.Shape(text[i..end].TrimEnd('\r'));
                parts.Add(new PlacedWord(run, new Vector2(wordWidth, 0), color));
                wordWidth += run.Width;
                i = end;
            }
        }
    }

    void EndWord()
    {
        words.Add(new Word(parts.Count, gap, wordWidth, beginsLine));
        gap = 0;
        wordWidth = 0;
        beginsLine = false;
    }

    /// <summary>Balances the lines, so that no single word is left for the last one.</summary>
    void BreakEvenly(float maxWidth)
    {
        Break(maxWidth);
        var fewest = lines.Count;
        if (fewest == 1) return;
        var tooNarrow = 0f;
        var wide = maxWidth;
        for (var i = 0; i < SearchSteps; i++)
        {
            var width = (tooNarrow + wide) / 2;
            Break(width);
            if (lines.Count > fewest) tooNarrow = width;
            else wide = width;
        }
        Break(wide);
    }

    void Break(float maxWidth)
    {
        lines.Clear();
        var x = 0f;
        for (var i = 0; i < words.Count; i++)
        {
            var word = words[i];
            var isFull = x > 0 && x + word.Gap + word.Width > maxWidth + 0.001f;
            if (i > 0 && (word.BeginsLine || isFull))
            {
                lines.Add((i, x));
                x = 0;
            }
            x += (isFull && !word.BeginsLine ? 0 : word.Gap) + word.Width;
        }
        lines.Add((words.Count, x));
    }

    void PositionWords(float width)
    {
        var word = 0;
        var part = 0;
        for (var line = 0; line < lines.Count; line++)
        {
            var shareOfGap = style.Align switch { Align.Left => 0, Align.Right => 1, _ => 0.5f };
            var x = (width - lines[line].Width) * shareOfGap;
            var baseline = FontFace.Baseline + line * FontFace.LineHeight * style.LineSpacing;
            for (var first = word; word < lines[line].End; word++)
            {
                if (word > first || words[word].BeginsLine) x += words[word].Gap;
                for (; part < words[word].End; part++)
                    parts[part] = parts[part] with { Position = new Vector2(x + parts[part].Position.X, baseline) * style.Size };
                x += words[word].Width;
            }
        }
    }

    static IEnumerable<(string Text, Color? Color)> SplitByColor(string text)
    {
        const string open = "<color=", close = "</color>";
        Color? color = null;
        while (text.Length > 0)
        {
            var tag = text.IndexOf(color == null ? open : close, StringComparison.Ordinal);
            if (tag < 0) break;
            if (tag > 0) yield return (text[..tag], color);
            var end = text.IndexOf('>', tag);
            if (end < 0)
            {
                text = text[tag..];
                break;
            }
            color = color == null ? ColorOf(text[(tag + open.Length)..end]) : null;
            text = text[(end + 1)..];
        }
        if (text.Length > 0) yield return (text, color);
    }

    static Color ColorOf(string value)
    {
        try
        {
            return Color.Hex(value.Trim('"'));
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return Color.White;
        }
    }

    /// <summary>A word whose parts end before the given index. The gap before it is dropped where a line was wrapped.</summary>
    readonly record struct Word(int End, float Gap, float Width, bool BeginsLine);
}
