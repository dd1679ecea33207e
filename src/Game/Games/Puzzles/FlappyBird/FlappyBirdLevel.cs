namespace Fazzle;

sealed class FlappyBirdLevel : DataMiniGame
{
    /// <summary>Upward speed of a flap, and how many times the usual weight the bird has.</summary>
    public float force = 5.2f, weight = 1.55f;

    /// <summary>Units between two sticks of a pair, seconds for a pair to cross, and between two pairs.</summary>
    public float gap = 2.9f, timeMove = 3.6f, timeDelay = 1.55f;

    /// <summary>Number of points after which the game gets harder, and by how much.</summary>
    public int pointsToHarder = 6;
    public float difficultIncrease = 0.08f;
}
