namespace Fazzle;

/// <summary>Settings of a level with rising blocks. Heights are in pixels, speeds in units a second.</summary>
sealed class MatchingWayLevel : DataMiniGame
{
    public int blockCount;
    public float speed;

    /// <summary>How far the blocks swing above and below the road.</summary>
    public float swing = 190;

    /// <summary>How much lower the right bank is than the left one; if negative, the ball must climb.</summary>
    public float drop;

    /// <summary>Impulse that pushes the ball.</summary>
    public float forceAmount = 5;
}
