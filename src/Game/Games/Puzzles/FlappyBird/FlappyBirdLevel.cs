namespace Fazzle;

sealed class FlappyBirdLevel : DataMiniGame
{
    /// <summary>Upward speed of a flap, and the bird's gravity scale.</summary>
    public float force = 5.2f, weight = 1.55f;

    /// <summary>Units between the sticks of a pair, seconds that a pair takes to cross the screen, and seconds between pairs.</summary>
    public float gap = 2.9f, timeMove = 3.6f, timeDelay = 1.55f;

    /// <summary>Number of points between two increases in difficulty, and the size of each increase.</summary>
    public int pointsToHarder = 6;
    public float difficultIncrease = 0.08f;
}
