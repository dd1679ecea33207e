using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>A drawing as read from its file. Places are the file's own: pixels from the upper left corner, y down.</summary>
sealed class SvgDrawing
{
    readonly XElement root;
    readonly SvgReader reader;

    public SvgDrawing(string text)
    {
        root = XElement.Parse(text);
        reader = new SvgReader(root);
        Box = SvgValues.Box((string?)root.Attribute("viewBox") ?? throw new FormatException("the drawing has no viewBox"));
    }

    public SKRect Box { get; }

    /// <summary>The whole drawing, cut at its box.</summary>
    public Artwork Whole() => new(reader.Record(root, out var ink), Box, ink);

    /// <summary>The names of its top-level groups, the lowest first.</summary>
    public IEnumerable<string> Groups => root.Elements().Where(e => e.Name.LocalName == "g").Select(e => (string?)e.Attribute("id")).OfType<string>();

    /// <summary>One of the named top-level groups, uncut, or null.</summary>
    public Artwork? Group(string id)
    {
        foreach (var child in root.Elements())
            if ((string?)child.Attribute("id") == id)
            {
                var picture = reader.Record(child, out var ink);
                if (ink.IsEmpty) ink = SKRect.Create(Box.MidX - 0.5f, Box.MidY - 0.5f, 1, 1);
                return new Artwork(picture, ink, ink);
            }
        return null;
    }
}
