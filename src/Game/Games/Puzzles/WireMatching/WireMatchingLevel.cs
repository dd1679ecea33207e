namespace Fazzle;

/// <summary>Settings of a level with plugs and outlets. Positions are in pixels.</summary>
sealed class WireMatchingLevel : DataMiniGame
{
    /// <summary>Initial positions of the plugs, in the same order as their lamps.</summary>
    public Vector2[] plugs = [];

    /// <summary>The position of each plug's lamp, counted from the left.</summary>
    public int[] lamps = [];

    /// <summary>Positions of the outlets, from the centre of the board.</summary>
    public Vector2[] outlets = [];

    /// <summary>Size of the board.</summary>
    public Vector2 board = new(973, 433);

    /// <summary>X: how far the board slides to each side. Y: seconds from one side to the other.</summary>
    public Vector2 slide;
}
