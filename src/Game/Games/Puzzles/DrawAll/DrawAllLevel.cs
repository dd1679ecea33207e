namespace Fazzle;

/// <summary>Settings of a level with a figure that has corners: "gift", "house", "star", "tree" or "cat".</summary>
sealed class DrawAllLevel : LineLevel
{
    /// <summary>The figure's corners in units from its centre, in the order in which the line goes round them.</summary>
    public Vector2[] points = [];
}
