namespace Fazzle;

sealed class BasketBallNormalLevel : DataMiniGame
{
    /// <summary>Throws needed to win.</summary>
    public int scoreWin;

    /// <summary>Seconds that a ball flies.</summary>
    public float duration = 0.6f;

    /// <summary>Centre of the basket in pixels, and its scale.</summary>
    public Vector2 hoop = new(540, 620);
    public float scale = 1;

    /// <summary>How high above the rim the balls fly, in pixels.</summary>
    public float height = 290;
}
