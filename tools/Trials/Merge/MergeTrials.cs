/// <summary>The levels of the merge game.</summary>
sealed class MergeTrials : IGame
{
    public string Name => "merge";
    public IReadOnlyList<string> Cases { get; } = [.. Enumerable.Range(1, DataLevelExtractor.MAX_LEVEL).Select(static level => $"{level}")];

    public void Play(Trial trial)
    {
        var played = JarTry.Play(trial);
        trial.Share("won", played.IsWon);
        trial.Measure("drops", played.Drops);
        trial.Measure("seconds", played.Seconds);
        trial.Measure("room below the line", played.Room);
        trial.SeeTheEnd();
    }
}
