namespace Fazzle;

sealed class BallonDartLevel : DataMiniGame
{
    /// <summary>The stones around the balloon.</summary>
    public Ring[] rings = [];

    /// <summary>Balloons to pop, one after the other.</summary>
    public int ballons = 1;

    public sealed class Ring
    {
        public float scale = 1;

        /// <summary>Degrees by which its gap begins away from below.</summary>
        public float start;

        /// <summary>How it turns, again and again: degrees a second (above 0 counter-clockwise) and for how many seconds.</summary>
        public Vector2[] turns = [];
    }
}
