namespace Fazzle;

/// <summary>Settings that the levels of both line games share.</summary>
abstract class LineLevel : DataMiniGame
{
    public string figure = "";

    /// <summary>Scale of the figure and the line.</summary>
    public float scale = 1;

    /// <summary>How much longer than the path around the figure the line may be, in percent.</summary>
    public float expand;

    /// <summary>Initial speed of the line's growth, in units a second.</summary>
    public float speed = 1.5f;

    /// <summary>Whether to show how far the line must reach.</summary>
    public bool hasGoal;
}
