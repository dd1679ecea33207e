namespace Engine;

/// <summary>
/// The game's own files, by path below the assets folder without their ending ("art/ui/button-lemon").
/// What is missing or broken gives a visible or silent placeholder and one log line.
/// </summary>
public static partial class Assets
{
    /// <summary>The assets folder: beside the program, unless a host sets another.</summary>
    public static string Root { get; set; } = System.IO.Path.Combine(AppContext.BaseDirectory, "assets");
}
