namespace Fazzle;

/// <summary>Speeds are units a second.</summary>
sealed class CarGameLevel : DataMiniGame
{
    /// <summary>Cars to send, eight at most.</summary>
    public int cars;
    public float speed = 3;

    /// <summary>Size of the cars, and on the round track of the track as well.</summary>
    public float scale = 1;

    /// <summary>The drawing of a track that isn't round, and its middle line in pixels from the entry on.</summary>
    public string track = "";
    public Vector2[] path = [];
}
