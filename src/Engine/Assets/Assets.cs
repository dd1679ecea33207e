namespace Engine;

/// <summary>
/// The game's own files, by path below the assets folder without extension ("art/ui/button-lemon").
/// A missing or broken file is logged once and replaced by a visible or silent placeholder.
/// </summary>
public static partial class Assets
{
    /// <summary>The assets folder: next to the program or, during development, in a folder above it.</summary>
    public static string Root
    {
        get => root;
        set { root = value; ClearCaches(); }
    }

    static string root = FindRoot();

    static string FindRoot()
    {
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(Path.Combine(folder, "assets", "art")))
                return Path.Combine(folder, "assets");
        return Path.Combine(AppContext.BaseDirectory, "assets");
    }
}
