using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>The style that an SVG element passes on to its children.</summary>
readonly record struct SvgStyle(
    string Fill, string Stroke, float StrokeWidth, SKStrokeCap Cap, SKStrokeJoin Join, SKPathFillType FillRule, float[]? Dashes)
{
    public static readonly SvgStyle Default = new("#000", "none", 1, SKStrokeCap.Butt, SKStrokeJoin.Miter, SKPathFillType.Winding, null);

    public SvgStyle With(XElement element)
    {
        var style = this;
        foreach (var attribute in element.Attributes())
        {
            var value = attribute.Value;
            switch (attribute.Name.LocalName)
            {
                case "fill": style = style with { Fill = value }; break;
                case "stroke": style = style with { Stroke = value }; break;
                case "stroke-width": style = style with { StrokeWidth = SvgValues.Number(value) }; break;
                case "stroke-linecap":
                    style = style with
                    {
                        Cap = value switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt },
                    };
                    break;
                case "stroke-linejoin":
                    style = style with
                    {
                        Join = value switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter },
                    };
                    break;
                case "fill-rule":
                    style = style with { FillRule = value == "evenodd" ? SKPathFillType.EvenOdd : SKPathFillType.Winding };
                    break;
                // Many drawing programs write styles like this; ignoring them would silently turn the drawing black.
                case "style" when value.Contains("fill") || value.Contains("stroke"):
                    throw new FormatException("fill and stroke must be attributes of their own, not part of \"style\"");
                case "stroke-dasharray": style = style with { Dashes = value == "none" ? null : SvgValues.Numbers(value) }; break;
            }
        }
        return style;
    }
}
