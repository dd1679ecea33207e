namespace Fazzle;

/// <summary>Settings of the bird's flight.</summary>
sealed class FlappyBirdLevel : DataMiniGame
{
    /// <summary>Upward speed of a flap.</summary>
    public float force = 5.2f;

    /// <summary>The bird's gravity scale.</summary>
    public float weight = 1.55f;

    /// <summary>Units between the sticks of a pair.</summary>
    public float gap = 2.9f;

    /// <summary>Seconds that a pair takes to cross the screen.</summary>
    public float timeMove = 3.6f;

    /// <summary>Seconds between pairs.</summary>
    public float timeDelay = 1.55f;

    /// <summary>Number of points between two increases in difficulty.</summary>
    public int pointsToHarder = 6;

    /// <summary>Size of an increase in difficulty.</summary>
    public float difficultIncrease = 0.08f;
}
