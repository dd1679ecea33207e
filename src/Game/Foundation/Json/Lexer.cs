using System.Globalization;
using System.Text;

namespace MyJson;

/// <summary>Splits a JSON text into tokens.</summary>
public sealed class Lexer(string text)
{
    const string NumberCharacters = "0123456789+-.eE";

    readonly StringBuilder stringBuffer = new();
    int index;
    bool success = true;

    public bool hasError => !success;
    public int lineNumber { get; private set; } = 1;

    public void SkipWhiteSpaces()
    {
        for (; index < text.Length && char.IsWhiteSpace(text[index]); index++)
        {
            if (text[index] == '\n')
                lineNumber++;
        }
    }

    /// <summary>Returns the next token without consuming it.</summary>
    public Token LookAhead()
    {
        SkipWhiteSpaces();
        var start = index;
        var token = NextToken();
        index = start;
        return token;
    }

    public Token NextToken()
    {
        SkipWhiteSpaces();
        if (index == text.Length) return Token.None;
        switch (text[index++])
        {
            case '{': return Token.CurlyOpen;
            case '}': return Token.CurlyClose;
            case '[': return Token.SquaredOpen;
            case ']': return Token.SquaredClose;
            case ',': return Token.Comma;
            case ':': return Token.Colon;
            case '"': return Token.String;
            case '-' or (>= '0' and <= '9'): return Token.Number;
        }
        index--;
        if (TryConsume("false")) return Token.False;
        if (TryConsume("true")) return Token.True;
        return TryConsume("null") ? Token.Null : Token.None;
    }

    /// <summary>Reads a string. Drops unknown escapes, and returns null if the string isn't closed or has an invalid "\u".</summary>
    public string? ParseString()
    {
        SkipWhiteSpaces();
        index++;
        stringBuffer.Clear();
        while (index < text.Length)
        {
            var character = text[index++];
            if (character == '"') return stringBuffer.ToString();
            if (character != '\\') stringBuffer.Append(character);
            else if (!ReadEscape()) break;
        }
        success = false;
        return null;
    }

    public string GetNumberString()
    {
        SkipWhiteSpaces();
        var start = index;
        while (index < text.Length && NumberCharacters.Contains(text[index])) index++;
        return text[start..index];
    }

    public double ParseDoubleNumber() =>
        double.TryParse(GetNumberString(), NumberStyles.Any, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number)
            ? number
            : 0;

    public float ParseFloatNumber() =>
        float.TryParse(GetNumberString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : 0;

    bool TryConsume(string word)
    {
        if (string.CompareOrdinal(text, index, word, 0, word.Length) != 0) return false;
        index += word.Length;
        return true;
    }

    bool ReadEscape()
    {
        if (index == text.Length) return false;
        switch (text[index++])
        {
            case '"': stringBuffer.Append('"'); break;
            case '\\': stringBuffer.Append('\\'); break;
            case '/': stringBuffer.Append('/'); break;
            case 'b': stringBuffer.Append('\b'); break;
            case 'f': stringBuffer.Append('\f'); break;
            case 'n': stringBuffer.Append('\n'); break;
            case 'r': stringBuffer.Append('\r'); break;
            case 't': stringBuffer.Append('\t'); break;
            case 'u': return ReadUnicode();
        }
        return true;
    }

    bool ReadUnicode()
    {
        if (text.Length - index < 4) return false;
        var digits = text.AsSpan(index, 4);
        if (!ushort.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var unit)) return false;
        stringBuffer.Append((char)unit);
        index += 4;
        return true;
    }

    public enum Token { None, Null, True, False, Colon, Comma, String, Number, CurlyOpen, CurlyClose, SquaredOpen, SquaredClose }
}
