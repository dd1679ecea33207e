/// <summary>A new player's progress through the merge game; the case is the last level to win.</summary>
sealed class JourneyTrials : IGame
{
    public string Name => "merge-journey";
    public IReadOnlyList<string> Cases { get; } = ["50", "5", "10", "20", "100", "200"];

    public void Play(Trial trial)
    {
        var journey = new Journey(trial);
        journey.PlayThrough(int.Parse(trial.Case));
        trial.AddRate("levels won on the first try", journey.FirstTries, int.Parse(trial.Case));
        trial.Measure("losses", journey.Losses);
        trial.Measure("minutes", journey.Seconds / 60);
        trial.AddRate("everything tried", journey.HasSeenAll);
        trial.AddRate("balances correct", journey.Balances.AreCorrect);
    }
}
