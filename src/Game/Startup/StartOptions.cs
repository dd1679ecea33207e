namespace Startup;

/// <summary>Command-line options for the start of the game.</summary>
public static class StartOptions
{
    static StartOptions() => Statics.OnReset(() => Fast = false);

    /// <summary>Shortens the splash, for testing.</summary>
    public static bool Fast { get; set; }
}
