/// <summary>The first days of a new player, who plays for some minutes each morning and evening; the case is the number of days.</summary>
sealed class LifeTrials : IGame
{
    public string Name => "life";
    public IReadOnlyList<string> Cases { get; } = ["10", "1", "3", "30"];

    public void Play(Trial trial)
    {
        var folder = Directory.CreateTempSubdirectory("pimbrel-life-").FullName;
        try
        {
            new Life(trial, folder).Play(int.Parse(trial.Case));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
