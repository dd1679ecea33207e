namespace Fazzle;

/// <summary>Settings of a level with a balloon inside rings of stone.</summary>
sealed class BallonDartLevel : DataMiniGame
{
    /// <summary>The stones around the balloon.</summary>
    public Ring[] rings = [];

    public sealed class Ring
    {
        public float scale = 1;

        /// <summary>Width of the gap in degrees; only widths for which there is a sprite can be used.</summary>
        public int gap;

        public bool isClockwise;
    }
}
