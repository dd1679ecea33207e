/// <summary>Days of a player who begins with an empty folder; the case is how many. He plays some minutes in the morning and in the evening.</summary>
sealed class LifeTrials : IGame
{
    public string Name => "life";
    public IReadOnlyList<string> Cases { get; } = ["10", "1", "3", "30"];

    public void Play(Trial trial)
    {
        var folder = Directory.CreateTempSubdirectory("pimbrel-life-").FullName;
        try
        {
            var life = new Life(trial, folder);
            life.Live(int.Parse(trial.Case));
            life.Diary.Report(trial);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
