namespace Fazzle;

sealed class BallonDartLevel : DataMiniGame
{
    /// <summary>The stones around the balloon.</summary>
    public Ring[] rings = [];

    public sealed class Ring
    {
        public float scale = 1;

        /// <summary>Degrees of its gap; there is a picture for each.</summary>
        public int gap;

        /// <summary>Whether it turns clockwise.</summary>
        public bool isClockwise;
    }
}
