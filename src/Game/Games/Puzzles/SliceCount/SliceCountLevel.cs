namespace Fazzle;

/// <summary>Settings of a level with a long piece of food.</summary>
sealed class SliceCountLevel : DataMiniGame
{
    /// <summary>"cucumber", "cake-roll", "baguette" or "sausage".</summary>
    public string food = "cucumber";

    /// <summary>Number of cuts needed to win.</summary>
    public int requirement;

    /// <summary>Seconds that the knife takes from end to end.</summary>
    public int seconds;
}
