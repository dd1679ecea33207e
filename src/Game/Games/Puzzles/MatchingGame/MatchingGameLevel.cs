namespace Fazzle;

/// <summary>Settings of a level with an object and its target. Positions are in layout pixels, speeds in units a second.</summary>
sealed class MatchingGameLevel : DataMiniGame
{
    /// <summary>What flies where: "cookie" to the hamster, "cherry" onto the sundae, "key" into the chest.</summary>
    public string theme = "cookie";

    /// <summary>Start of the object's path.</summary>
    public Vector2 start;

    /// <summary>End of the object's path.</summary>
    public Vector2 end;

    /// <summary>Where the object must arrive.</summary>
    public Vector2 target;

    /// <summary>Speed on the path.</summary>
    public float speed;

    /// <summary>Speed from the path to the target.</summary>
    public float flyingSpeed = 12;

    /// <summary>Maximum deviation from the target's line that still counts as a hit, in units.</summary>
    public float offset = 0.15f;
}
