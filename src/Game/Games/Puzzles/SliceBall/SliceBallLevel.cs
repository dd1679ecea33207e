namespace Fazzle;

/// <summary>Settings of a level in which balls or water fall out of the object that is cut.</summary>
sealed class SliceBallLevel : DataMiniGame
{
    /// <summary>The object to cut: "jar", "pomegranate", or "water" for the fish.</summary>
    public string item = "jar";

    /// <summary>Number of balls that the whole object holds.</summary>
    public int ballCount = 20;

    /// <summary>Number of balls that must fall out.</summary>
    public int ballRequire;
    public KnifeRail knife = new();

    /// <summary>Points of the fly's path in layout pixels; the fly starts at the first.</summary>
    public Vector2[] fly = [];

    /// <summary>Seconds that the fly takes for one round.</summary>
    public float duration;
}
