namespace Fazzle;

/// <summary>Settings of a peg board. Positions are in layout pixels, angles in degrees counter-clockwise.</summary>
sealed class BallGameLevel : DataMiniGame
{
    public Pipe[] pipes = [];
    public Ramp[] ramps = [];
    public Vector2[] pegs = [];

    /// <summary>X position of the crate or, if it slides, of the middle of its path.</summary>
    public float crate = 540;

    /// <summary>How far the crate slides to each side.</summary>
    public float slide;

    /// <summary>Speed of the crate, in units a second.</summary>
    public float speed;

    public sealed class Pipe
    {
        /// <summary>"star", "beach", "stripe" or "swirl".</summary>
        public string ball = "";
        public int count;
        public Vector2 position;
    }

    public sealed class Ramp
    {
        public Vector2 position;
        public float turn;
        public float length = 440;
    }
}
