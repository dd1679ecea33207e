namespace Fazzle;

sealed class SliceBallLevel : DataMiniGame
{
    /// <summary>What hangs there: "jar", "pomegranate", or "water" for the fish.</summary>
    public string thing = "jar";
    public int ballCount = 20, ballRequire;
    public KnifeRail knife = new();

    /// <summary>The fly's way round in pixels, and its seconds.</summary>
    public Vector2[] fly = [];
    public float duration;
}
