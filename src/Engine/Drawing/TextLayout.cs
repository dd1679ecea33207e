namespace Engine;

/// <summary>A word, or the part of one that has its own colour, on its place.</summary>
readonly record struct PlacedWord(GlyphRun Glyphs, Vector2 Place, Color? Color);

/// <summary>Breaks a text into lines and aligns them.</summary>
sealed class TextLayout(TextStyle style)
{
    readonly FontFace face = FontFace.Of(style);
    readonly List<PlacedWord> words = [];
    readonly List<(int End, float Width)> lines = [];
    readonly List<PlacedWord> word = [];
    float x, wordWidth, gap, wrapWidth;

    public TextBlock Set(string text, float wrap)
    {
        wrapWidth = wrap <= 0 ? float.MaxValue : wrap / style.Size;
        foreach (var (part, color) in Coloured(text)) Add(part, color);
        EndWord();
        EndLine();
        var width = lines.Max(l => l.Width);
        Align(width);
        var height = FontFace.LineHeight * (1 + (lines.Count - 1) * style.LineSpacing);
        return new TextBlock { Style = style, Words = words, Size = new Vector2(width, height) * style.Size };
    }

    void Add(string text, Color? color)
    {
        for (var i = 0; i < text.Length;)
        {
            if (text[i] == ' ')
            {
                EndWord();
                gap += face.Shape(" ").Width;
                i++;
            }
            else if (text[i] == '\n')
            {
                EndWord();
                EndLine();
                i++;
            }
            else
            {
                var end = text.AsSpan(i).IndexOfAny(' ', '\n');
                end = end < 0 ? text.Length : i + end;
                var run = face.Shape(text[i..end].TrimEnd('\r'));
                word.Add(new PlacedWord(run, new Vector2(wordWidth, 0), color));
                wordWidth += run.Width;
                i = end;
            }
        }
    }

    void EndWord()
    {
        if (word.Count == 0) return;
        if (x > 0 && x + gap + wordWidth > wrapWidth + 0.001f) EndLine();
        foreach (var part in word) words.Add(part with { Place = new Vector2(x + gap + part.Place.X, 0) });
        x += gap + wordWidth;
        gap = wordWidth = 0;
        word.Clear();
    }

    void EndLine()
    {
        lines.Add((words.Count, x));
        x = gap = 0;
    }

    void Align(float width)
    {
        var next = 0;
        for (var line = 0; line < lines.Count; line++)
        {
            var left = (width - lines[line].Width) * style.Align switch { Engine.Align.Left => 0, Engine.Align.Right => 1, _ => 0.5f };
            var baseline = FontFace.Baseline + line * FontFace.LineHeight * style.LineSpacing;
            for (; next < lines[line].End; next++)
                words[next] = words[next] with { Place = new Vector2(left + words[next].Place.X, baseline) * style.Size };
        }
    }

    static IEnumerable<(string Text, Color? Color)> Coloured(string text)
    {
        const string open = "<color=", close = "</color>";
        Color? color = null;
        while (text.Length > 0)
        {
            var tag = text.IndexOf(color == null ? open : close, StringComparison.Ordinal);
            if (tag < 0) break;
            if (tag > 0) yield return (text[..tag], color);
            var end = text.IndexOf('>', tag);
            if (end < 0) { text = text[tag..]; break; }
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
        catch (FormatException)
        {
            return Color.White;
        }
    }
}
