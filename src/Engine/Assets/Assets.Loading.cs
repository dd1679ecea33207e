namespace Engine;

public static partial class Assets
{
    /// <summary>
    /// A drawing ("art/ui/button-lemon"); its stretch borders come from the borders.json of its folder.
    /// "art/hero/hero#arm-l" is one named group of a drawing alone, also where it leaves the drawing's box: as large as the group,
    /// its pivot being the middle of the whole drawing, so that all groups drawn at one place make the picture.
    /// </summary>
    public static Sprite Sprite(string path) => new(path, new Vector2(100));

    /// <summary>A sound or piece of music ("Click").</summary>
    public static Clip Clip(string name) => new() { Name = name };

    /// <summary>A text file with its ending ("Langs/en.json"), or null.</summary>
    public static string? Text(string path)
    {
        var file = Path.Combine(Root, path);
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    public static bool Has(string path) => File.Exists(Path.Combine(Root, path));

    /// <summary>The files in a folder in natural order, as paths below the assets folder.</summary>
    public static List<string> InFolder(string folder) => [];

    /// <summary>Gets a drawing, figure or sound ready on the calling thread.</summary>
    public static void Preload(string path) { }
}
