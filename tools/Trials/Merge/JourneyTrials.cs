/// <summary>A new player's way through the merge game; the case is the last level to win.</summary>
sealed class JourneyTrials : IGame
{
    public string Name => "merge-journey";
    public IReadOnlyList<string> Cases { get; } = ["50", "5", "10", "20", "100", "200"];

    public void Play(Trial trial)
    {
        var journey = new Journey(trial);
        journey.Go(int.Parse(trial.Case));
        trial.Share("levels won at the first try", journey.FirstTries, int.Parse(trial.Case));
        trial.Measure("lost tries", journey.Losses);
        trial.Measure("minutes", journey.Seconds / 60);
        trial.Share("seen all", journey.HasSeenAll);
        trial.Share("books in order", journey.Books.IsInOrder);
    }
}
