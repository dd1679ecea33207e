/// <summary>The levels of the merge game.</summary>
sealed class MergeTrials : IGame
{
    public string Name => "merge";
    public IReadOnlyList<string> Cases { get; } = [.. Enumerable.Range(1, DataLevelExtractor.MAX_LEVEL).Select(static level => $"{level}")];

    public void Play(Trial trial)
    {
        var attempt = JarTry.Play(trial);
        trial.AddRate("won", attempt.IsWon);
        trial.Measure("drops", attempt.Drops);
        trial.Measure("seconds", attempt.Seconds);
        trial.Measure("room below the line", attempt.Room);
        trial.FilmEnding();
    }
}
