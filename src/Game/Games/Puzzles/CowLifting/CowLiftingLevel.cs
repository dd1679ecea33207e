namespace Fazzle;

sealed class CowLiftingLevel : DataMiniGame
{
    /// <summary>What hangs on the bar; "" is the dumbbell.</summary>
    public string load = "";

    /// <summary>Strength gained by a tap, and lost in a second; 100 wins.</summary>
    public float gain = 5, drain = 12;
}
