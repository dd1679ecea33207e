namespace Fazzle;

/// <summary>Speeds are in units a second.</summary>
sealed class CarGameLevel : DataMiniGame
{
    /// <summary>Number of cars to send; there are colours for nine.</summary>
    public int cars;
    public float speed = 3;

    /// <summary>Scale of the cars, and of the track if it is the round one.</summary>
    public float scale = 1;

    /// <summary>The sprite of a track that isn't round, and its centre line in pixels, starting at the entry.</summary>
    public string track = "";
    public Vector2[] path = [];
}
