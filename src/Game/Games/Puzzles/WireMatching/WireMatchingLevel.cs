namespace Fazzle;

/// <summary>Places are pixels.</summary>
sealed class WireMatchingLevel : DataMiniGame
{
    /// <summary>Where the plugs wait; the first hangs on the lamp that is named first.</summary>
    public Vector2[] plugs = [];

    /// <summary>The lamps of the plugs, counted from the left.</summary>
    public int[] lamps = [];

    /// <summary>Places of the outlets on the board, from its middle.</summary>
    public Vector2[] outlets = [];

    /// <summary>Size of the board.</summary>
    public Vector2 board = new(973, 433);

    /// <summary>How far the board slides to each side, and the seconds that it takes.</summary>
    public Vector2 slide;
}
