namespace Fazzle;

/// <summary>Settings of a level with three animals.</summary>
sealed class MatchingThreeLevel : DataMiniGame
{
    /// <summary>Speed of the carrier, in units a second.</summary>
    public float speed;

    /// <summary>
    /// The fruits on the three hooks from the left, as the number of the animal that wants each; the left one drops first.
    /// </summary>
    public int[] fruits = [1, 2, 3];

    /// <summary>The animals from the left.</summary>
    public int[] animals = [1, 2, 3];

    /// <summary>X of the animals from the left, in pixels.</summary>
    public float[] positions = [190, 540, 890];

    /// <summary>Y of the cable, in pixels from the top.</summary>
    public float cable = 330;
}
