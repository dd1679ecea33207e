namespace Engine;

/// <summary>
/// The game's own files, by path below the assets folder without their ending ("art/ui/button-lemon").
/// What is missing or broken gives a visible or silent placeholder and one log line.
/// </summary>
public static partial class Assets
{
    /// <summary>The assets folder: beside the program or, while developing, beside the sources above it.</summary>
    public static string Root
    {
        get => root;
        set { root = value; Forget(); }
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
