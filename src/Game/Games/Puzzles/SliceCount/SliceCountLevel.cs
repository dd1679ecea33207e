namespace Fazzle;

sealed class SliceCountLevel : DataMiniGame
{
    /// <summary>"cucumber", "cake-roll", "baguette" or "sausage".</summary>
    public string food = "cucumber";
    public int requirement;

    /// <summary>Seconds for the knife's whole way, and the turning points of that way in pixels.</summary>
    public int seconds;
    public float[] way = [80, 1000];

    /// <summary>The snails on the food: place in pixels, and speed in units a second (below 0 to the left).</summary>
    public Vector2[] snails = [];
}
