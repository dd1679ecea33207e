using System.Text;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>A drawing as read from its file. Coordinates are the file's own: pixels from the upper left corner, y down.</summary>
sealed class SvgDrawing
{
    /// <summary>Bytes at the start of a file that contain its viewBox.</summary>
    const int LongestStart = 256;

    readonly XElement root;
    readonly SvgReader reader;

    public SvgDrawing(string text)
    {
        root = XElement.Parse(text);
        reader = new SvgReader(root);
        Box = BoxOf((string?)root.Attribute("viewBox"));
    }

    public SKRect Box { get; }

    /// <summary>Returns the box of a drawing, reading only the start of its file.</summary>
    public static SKRect BoxIn(string file)
    {
        Span<byte> start = stackalloc byte[LongestStart];
        using var handle = File.OpenHandle(file);
        var text = Encoding.UTF8.GetString(start[..RandomAccess.Read(handle, start, 0)]);
        return BoxOf(text.Split("viewBox=\"").ElementAtOrDefault(1)?.Split('"')[0]);
    }

    static SKRect BoxOf(string? viewBox) => SvgValues.Box(viewBox ?? throw new FormatException("the drawing has no viewBox"));

    /// <summary>Returns the whole drawing, clipped to its box.</summary>
    public Artwork Whole() => new(reader.Record(root, out var ink), Box, ink);

    /// <summary>The names of its top-level groups, bottom first.</summary>
    public IEnumerable<string> Groups => root.Elements().Where(e => e.Name.LocalName == "g").Select(e => (string?)e.Attribute("id")).OfType<string>();

    /// <summary>Returns a named top-level group, not clipped, or null.</summary>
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
