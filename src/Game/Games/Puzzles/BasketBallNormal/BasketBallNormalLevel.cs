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

    /// <summary>Height of a throw above the point in the net where it ends, in pixels.</summary>
    public float height = 290;
}
