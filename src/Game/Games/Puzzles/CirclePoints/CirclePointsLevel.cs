namespace Fazzle;

/// <summary>Figures: "doughnut", "cat", "hatbox".</summary>
sealed class CirclePointsLevel : LineLevel
{
    /// <summary>How often the line must go round.</summary>
    public int turns = 1;
}
