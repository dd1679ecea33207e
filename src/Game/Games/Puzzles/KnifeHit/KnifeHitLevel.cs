namespace Fazzle.KnifesHit;

/// <summary>Settings of a level with a turning log.</summary>
sealed class KnifeHitLevel : DataMiniGame
{
    /// <summary>"log" or "log-biscuit".</summary>
    public string log = "log";
    public int knives, apples;

    /// <summary>How many of the knives must stick.</summary>
    public int mustStick;

    /// <summary>The log's speeds, repeated in a loop: degrees a second (positive is counter-clockwise), and for how many seconds.</summary>
    public Vector2[] turns = [];
}
