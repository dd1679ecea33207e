namespace Fazzle;

sealed class CowLiftingLevel : DataMiniGame
{
    /// <summary>What hangs on the bar; "" is the dumbbell.</summary>
    public string load = "";

    /// <summary>Force of 100 that a tap gives, and that a second takes.</summary>
    public float gain = 5, drain = 12;

    /// <summary>How fast the cow tips over when nobody holds her, and how far a tap pushes her back.</summary>
    public float tipping = 1.6f, push = 5;

    /// <summary>Degrees by which the load lurches to one side, and the seconds between.</summary>
    public float lurch, lurchSeconds = 2;
}
