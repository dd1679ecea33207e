namespace Fazzle;

sealed class CowLiftingLevel : DataMiniGame
{
    /// <summary>What hangs on the bar; "" is the dumbbell.</summary>
    public string load = "";

    /// <summary>Force of 100 that a tap gives, and that a second takes.</summary>
    public float gain = 5, drain = 12;
}
