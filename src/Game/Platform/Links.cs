namespace Platform;

/// <summary>Opens web and store pages outside the game.</summary>
public static class Links
{
    static readonly Action<Uri> noHandler = uri => Log.Info($"no handler for {uri}");

    static Links() => Statics.OnReset(() => Open = noHandler);

    /// <summary>Set by the program before the first scene opens.</summary>
    public static Action<Uri> Open { get; set; } = noHandler;
}
