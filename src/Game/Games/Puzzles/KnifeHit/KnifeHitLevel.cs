namespace Fazzle.KnifesHit;

sealed class KnifeHitLevel : DataMiniGame
{
    /// <summary>"log" or "log-biscuit".</summary>
    public string log = "log";
    public int knives, apples;

    /// <summary>How many of the knives must stick.</summary>
    public int mustStick;

    /// <summary>How the log turns, again and again: degrees a second (above 0 counter-clockwise) and for how many seconds.</summary>
    public Vector2[] turns = [];
}
