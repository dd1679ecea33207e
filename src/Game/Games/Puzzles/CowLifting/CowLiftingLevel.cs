namespace Fazzle;

/// <summary>Settings of a level with the cow.</summary>
sealed class CowLiftingLevel : DataMiniGame
{
    /// <summary>What hangs on the bar; "" is the dumbbell.</summary>
    public string load = "";

    /// <summary>Strength gained by a tap; 100 wins.</summary>
    public float gain = 5;

    /// <summary>Strength lost in a second.</summary>
    public float drain = 12;
}
