namespace Fazzle;

/// <summary>Settings of a level in which balls or water fall out of the object that is cut.</summary>
sealed class SliceBallLevel : DataMiniGame
{
    /// <summary>The object to cut: "jar", "pomegranate", or "water" for the fish.</summary>
    public string item = "jar";
    public int ballCount = 20, ballRequire;
    public KnifeRail knife = new();

    /// <summary>The fly's path in pixels, from its first position.</summary>
    public Vector2[] fly = [];

    /// <summary>Seconds that the fly takes for one round.</summary>
    public float duration;
}
