namespace Fazzle;

/// <summary>Settings of a track.</summary>
sealed class CarGameLevel : DataMiniGame
{
    /// <summary>Number of cars to send; there are colours for nine.</summary>
    public int cars;

    /// <summary>Units a second.</summary>
    public float speed = 3;

    /// <summary>Scale of the cars, and of the track if it is the round one.</summary>
    public float scale = 1;

    /// <summary>The sprite of a track that isn't round.</summary>
    public string track = "";

    /// <summary>Centre line of a track that isn't round, in pixels, starting at the entry.</summary>
    public Vector2[] path = [];
}
