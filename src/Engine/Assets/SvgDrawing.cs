using System.Text;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>A drawing as read from its file. Coordinates are the file's own: pixels from the upper left corner, y down.</summary>
sealed class SvgDrawing
{
    /// <summary>Bytes at the start of a file that contain its viewBox.</summary>
    const int HeaderSize = 256;

    readonly XElement root;
    readonly SvgReader reader;

    public SvgDrawing(string text)
    {
        root = XElement.Parse(text);
        reader = new SvgReader(root);
        Box = BoxOf((string?)root.Attribute("viewBox"));
    }

    public SKRect Box { get; }

    /// <summary>The names of its top-level groups, bottom first.</summary>
    public IEnumerable<string> Groups =>
        root.Elements().Where(e => e.Name.LocalName == "g").Select(e => (string?)e.Attribute("id")).OfType<string>();

    /// <summary>Returns the box of a drawing, reading only the start of its file.</summary>
    public static SKRect ReadBox(string file)
    {
        Span<byte> header = stackalloc byte[HeaderSize];
        using var handle = File.OpenHandle(file);
        var length = RandomAccess.Read(handle, header, 0);
        var text = Encoding.UTF8.GetString(header[..length]);
        return BoxOf(text.Split("viewBox=\"").ElementAtOrDefault(1)?.Split('"')[0]);
    }

    static SKRect BoxOf(string? viewBox) => SvgValues.Box(viewBox ?? throw new FormatException("missing viewBox"));

    /// <summary>Returns the entire drawing, clipped to its box.</summary>
    public Artwork ToArtwork() => new(reader.Record(root, out var ink), Box, ink);

    /// <summary>Returns a named top-level group, not clipped, or null.</summary>
    public Artwork? Group(string id)
    {
        foreach (var child in root.Elements())
        {
            if ((string?)child.Attribute("id") == id)
            {
                var picture = reader.Record(child, out var ink);
                if (ink.IsEmpty) ink = SKRect.Create(Box.MidX - 0.5f, Box.MidY - 0.5f, 1, 1);
                return new Artwork(picture, ink, ink);
            }
        }
        return null;
    }
}
