namespace Fazzle;

sealed class BallonDartLevel : DataMiniGame
{
    /// <summary>The stones around the balloon.</summary>
    public Ring[] rings = [];

    public sealed class Ring
    {
        public float scale = 1;

        /// <summary>Degrees of its gap; there is a sprite for each.</summary>
        public int gap;

        public bool isClockwise;
    }
}
