namespace Fazzle;

/// <summary>Positions are in layout pixels, angles in degrees counter-clockwise.</summary>
sealed class BallGameLevel : DataMiniGame
{
    public Pipe[] pipes = [];
    public Ramp[] ramps = [];
    public Vector2[] pegs = [];

    /// <summary>Centre of the crate, how far it slides to each side, and its speed in units a second.</summary>
    public float crate = 540, slide, speed;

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
