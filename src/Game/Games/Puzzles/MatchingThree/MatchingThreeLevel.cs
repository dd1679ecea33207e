namespace Fazzle;

/// <summary>Speeds are units a second.</summary>
sealed class MatchingThreeLevel : DataMiniGame
{
    public float speed;

    /// <summary>The fruits on the three hooks from the left, by the animal that wants them; the left one drops first.</summary>
    public int[] fruits = [1, 2, 3];

    /// <summary>The animals from the left, and where they sit, in pixels.</summary>
    public int[] animals = [1, 2, 3];
    public float[] places = [190, 540, 890];

    /// <summary>How high the cable hangs, in pixels from above.</summary>
    public float cable = 330;
}
