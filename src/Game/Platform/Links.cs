namespace Platform;

/// <summary>Opens web and store pages outside the game.</summary>
public static class Links
{
    static readonly Action<Uri> nowhere = uri => Log.Info($"nothing can open {uri}");

    static Links() => Statics.OnReset(() => Open = nowhere);

    /// <summary>Set by the program before the first scene opens.</summary>
    public static Action<Uri> Open { get; set; } = nowhere;
}
