using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>Reads the values of SVG attributes.</summary>
static class SvgValues
{
    static readonly char[] separators = [' ', ',', '\t', '\n', '\r'];

    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    public static float[] Numbers(string text) => Array.ConvertAll(text.Split(separators, StringSplitOptions.RemoveEmptyEntries), Number);

    public static SKRect Box(string text)
    {
        var n = Numbers(text);
        return SKRect.Create(n[0], n[1], n[2], n[3]);
    }

    /// <summary>Parses "#RGB", "#RRGGBB" or "#RRGGBBAA".</summary>
    public static SKColor Color(string text)
    {
        var digits = text[0] == '#' ? text[1..] : throw new FormatException($"invalid colour: {text}");
        if (digits.Length == 3) digits = $"{digits[0]}{digits[0]}{digits[1]}{digits[1]}{digits[2]}{digits[2]}";
        return new SKColor(Engine.Color.Hex(digits).Argb);
    }

    /// <summary>Returns the id in "url(#id)", or null.</summary>
    public static string? Reference(string text) => text.StartsWith("url(#", StringComparison.Ordinal) ? text[5..^1] : null;

    public static SKMatrix Transform(string text)
    {
        var result = SKMatrix.Identity;
        foreach (var call in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = call.IndexOf('(');
            var n = Numbers(call[(open + 1)..]);
            var name = call[..open].Trim(' ', ',');
            var transform = name switch
            {
                "translate" => SKMatrix.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => SKMatrix.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => n.Length > 2 ? SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]) : SKMatrix.CreateRotationDegrees(n[0]),
                "matrix" => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                _ => throw new FormatException($"unknown transform {name}"),
            };
            result = result.PreConcat(transform);
        }
        return result;
    }
}
