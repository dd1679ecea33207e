/// <summary>How this start was asked for on the command line.</summary>
public static class StartOptions
{
    static StartOptions() => Statics.OnReset(() => Fast = false);

    /// <summary>Shortens the splash, for trying things out.</summary>
    public static bool Fast { get; set; }
}
