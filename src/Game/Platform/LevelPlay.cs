namespace Platform;

/// <summary>The mediation client of this build; null where there is none.</summary>
public static class LevelPlay
{
    static LevelPlay() => Statics.OnReset(() => Client = null);

    /// <summary>Set by the program before the first scene opens.</summary>
    public static ILevelPlay? Client { get; set; }
}
