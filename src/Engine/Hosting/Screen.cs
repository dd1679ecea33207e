namespace Engine;

/// <summary>The game's picture in the window: portrait, letterboxed where the window has another shape.</summary>
public static class Screen
{
    /// <summary>Size in pixels of the target.</summary>
    public static float Width { get; internal set; } = 540;
    public static float Height { get; internal set; } = 960;

    /// <summary>Pixels an inch; 160 is a plain screen.</summary>
    public static float Dpi { get; internal set; } = 160;
}
