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
    public SvgPicture Whole() => new(reader.Record(root, out _), Box);

    /// <summary>One of the named top-level groups, uncut, or null.</summary>
    public SvgPicture? Group(string id)
    {
        foreach (var child in root.Elements())
            if ((string?)child.Attribute("id") == id)
            {
                var picture = reader.Record(child, out var area);
                return new SvgPicture(picture, area.IsEmpty ? SKRect.Create(Box.MidX - 0.5f, Box.MidY - 0.5f, 1, 1) : area);
            }
        return null;
    }
}

/// <summary>Something drawn, and the area that it takes in the drawing.</summary>
sealed record SvgPicture(SKPicture Picture, SKRect Area);
