namespace Fazzle;

/// <summary>Figures: "gift", "house", "star", "tree", "cat".</summary>
sealed class DrawAllLevel : LineLevel
{
    /// <summary>The figure's corners in units from its centre, in the order in which the line goes round them.</summary>
    public Vector2[] points = [];
}
