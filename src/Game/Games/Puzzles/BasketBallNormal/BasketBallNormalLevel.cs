namespace Fazzle;

/// <summary>Settings of a level in which balls are thrown into a basket.</summary>
sealed class BasketBallNormalLevel : DataMiniGame
{
    /// <summary>Throws needed to win.</summary>
    public int scoreWin;

    /// <summary>Seconds that a ball flies.</summary>
    public float duration = 0.6f;

    /// <summary>Centre of the basket in pixels.</summary>
    public Vector2 hoop = new(540, 620);

    /// <summary>Scale of the basket.</summary>
    public float scale = 1;

    /// <summary>How high above the rim the balls fly, in pixels.</summary>
    public float height = 290;
}
