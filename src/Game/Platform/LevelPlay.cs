namespace Platform;

/// <summary>Provides access to the mediation SDK.</summary>
public static class LevelPlay
{
    static LevelPlay() => Statics.OnReset(() => Client = null);

    /// <summary>Set by the program before the first scene opens; null without the SDK.</summary>
    public static ILevelPlay? Client { get; set; }
}
