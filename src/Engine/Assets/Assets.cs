using System.Collections.Concurrent;
using System.Text.Json;

namespace Engine;

/// <summary>
/// The game's own files, by path below the assets folder without extension ("art/ui/button-lemon").
/// A missing or broken file is logged once and replaced by a visible or silent placeholder.
/// </summary>
public static class Assets
{
    static readonly ConcurrentDictionary<string, Clip> clips = new();
    static readonly ConcurrentDictionary<string, Lazy<Sprite>> sprites = new();
    static readonly ConcurrentDictionary<string, Lazy<SvgDrawing?>> drawings = new();
    static readonly ConcurrentDictionary<string, Dictionary<string, Border>> borders = new();
    static string root = FindRoot();

    /// <summary>The assets folder: next to the program or, during development, in a folder above it.</summary>
    public static string Root
    {
        get => root;
        set
        {
            root = value;
            ClearCaches();
        }
    }

    static string FindRoot()
    {
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            if (Directory.Exists(Path.Combine(folder, "assets", "art")))
                return Path.Combine(folder, "assets");
        }
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }

    /// <summary>Clears the caches, so that only assets in use stay in memory.</summary>
    public static void ClearCaches()
    {
        clips.Clear();
        sprites.Clear();
        drawings.Clear();
        borders.Clear();
    }

    /// <summary>
    /// Returns a drawing ("art/ui/button-lemon"); its stretch borders come from the borders.json in its folder.
    /// "art/hero/hero#arm-l" is a single named group of a drawing, not clipped to the drawing's box. Its sprite is as large as
    /// the group and has its pivot at the centre of the entire drawing, so that all groups drawn at one position make up the drawing.
    /// </summary>
    public static Sprite Sprite(string path) => sprites.GetOrAdd(path, static p => new(() =>
    {
        var sprite = ReadSprite(p);
        DrawingAhead.Add(sprite);
        return sprite;
    })).Value;

    /// <summary>Returns a sound or piece of music ("Click").</summary>
    public static Clip Clip(string name) => clips.GetOrAdd(name, static n => ReadClip(n));

    /// <summary>Returns the content of a text file, named with its extension ("Langs/de.json"), or null if there is none.</summary>
    public static string? Text(string path)
    {
        var file = Path.Combine(Root, path);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    public static bool Has(string path) => File.Exists(Path.Combine(Root, path));

    /// <summary>Returns the files in a folder in natural order, as paths below the assets folder.</summary>
    public static List<string> FilesIn(string folder)
    {
        var full = Path.Combine(Root, folder);
        if (!Directory.Exists(full)) return [];
        var files = Directory.GetFiles(full).Select(f => $"{folder}/{Path.GetFileName(f)}").ToList();
        files.Sort(NaturalOrder.Compare);
        return files;
    }

    /// <summary>
    /// Rasterises a drawing or a figure ("art/hero/hero.skin-1" in a costume) on the calling thread, or begins to decode a sound.
    /// </summary>
    public static void Preload(string path)
    {
        var figure = path.Split('.')[0];
        if (Has(figure + ".rig.json"))
        {
            foreach (var part in RigFigure.Of(figure).PartsOf(path))
                DrawingAhead.Draw(part.Sprite);
        }
        else if (Has(path + ".svg"))
        {
            DrawingAhead.Draw(Sprite(path));
        }
        else if (path.StartsWith("sound/", StringComparison.Ordinal))
        {
            Clip(path["sound/".Length..]).Preload();
        }
    }

    /// <summary>Returns the named groups of a drawing, bottom first.</summary>
    internal static IEnumerable<string> GroupsIn(string path) => Drawing(path)?.Groups ?? [];

    static Clip ReadClip(string name)
    {
        var path = Path.Combine(Root, "sound", name + ".ogg");
        try
        {
            return new Clip(name, OggFile.Open(path));
        }
        catch (Exception e)
        {
            Log.Warn($"can't load sound {name}: {e.Message}");
            return new Clip(name, OggFile.Silence(path));
        }
    }

    static Sprite ReadSprite(string path) => path.Split('#') is [var file, var part] ? ReadPart(path, file, part) : ReadWholeDrawing(path);

    static Sprite ReadPart(string path, string file, string part)
    {
        if (Drawing(file) is not { } drawing) return Engine.Sprite.Placeholder(path);
        try
        {
            var group = drawing.Group(part) ?? throw new FormatException("group not found");
            var box = drawing.Box;
            var area = group.Area;
            var size = new Vector2(area.Width, area.Height);
            return new Sprite(path, size, () => group) { Pivot = new Vector2(box.MidX - area.Left, area.Bottom - box.MidY) / size };
        }
        catch (Exception e)
        {
            Log.Warn($"can't draw {path}: {e.Message}");
            return Engine.Sprite.Placeholder(path);
        }
    }

    /// <summary>
    /// Reads only the size, a hundredth of the work; the rest is read when the sprite is rasterised, mostly on another thread.
    /// </summary>
    static Sprite ReadWholeDrawing(string path)
    {
        var file = Path.Combine(Root, path + ".svg");
        try
        {
            var box = SvgDrawing.ReadBox(file);
            return new Sprite(path, new Vector2(box.Width, box.Height), () => new SvgDrawing(File.ReadAllText(file)).ToArtwork())
            {
                Border = BorderOf(path),
            };
        }
        catch (Exception e)
        {
            Log.Warn($"can't load drawing {path}: {e.Message}");
            return Engine.Sprite.Placeholder(path);
        }
    }

    static SvgDrawing? Drawing(string path) => drawings.GetOrAdd(path, static p => new(() => ReadDrawing(p))).Value;

    static SvgDrawing? ReadDrawing(string path)
    {
        try
        {
            if (Text(path + ".svg") is { } text) return new SvgDrawing(text);
            Log.Warn($"drawing not found: {path}");
            return null;
        }
        catch (Exception e)
        {
            Log.Warn($"can't read drawing {path}: {e.Message}");
            return null;
        }
    }

    static Border BorderOf(string path)
    {
        var slash = path.LastIndexOf('/');
        if (slash < 0) return default;
        return borders.GetOrAdd(path[..slash], ReadBorders).GetValueOrDefault(path[(slash + 1)..]);
    }

    static Dictionary<string, Border> ReadBorders(string folder)
    {
        try
        {
            if (Text(folder + "/borders.json") is not { } text) return [];
            using var file = JsonDocument.Parse(text);
            return file.RootElement.EnumerateObject().ToDictionary(b => b.Name, b => ReadBorder(b.Value));
        }
        catch (Exception e)
        {
            Log.Warn($"can't read {folder}/borders.json: {e.MessageWithPosition()}");
            return [];
        }
    }

    static Border ReadBorder(JsonElement widths) =>
        new(widths[0].GetSingle(), widths[1].GetSingle(), widths[2].GetSingle(), widths[3].GetSingle());
}
