namespace Fazzle;

/// <summary>Places are pixels of the picture, speeds units a second.</summary>
sealed class MatchingGameLevel : DataMiniGame
{
    /// <summary>What flies where: "cookie" to the hamster, "cherry" onto the sundae, "key" into the chest.</summary>
    public string theme = "cookie";

    /// <summary>The ends of the way on which the thing moves, and where it must come.</summary>
    public Vector2 start, end, target;
    public float speed, flyingSpeed = 12;

    /// <summary>How far from the target's line still hits.</summary>
    public float offset = 0.15f;
}
