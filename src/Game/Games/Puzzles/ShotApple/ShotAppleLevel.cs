namespace Fazzle;

/// <summary>Settings of a level with falling apples.</summary>
sealed class ShotAppleLevel : DataMiniGame
{
    /// <summary>The apples in the order in which they fall.</summary>
    public Fruit[] apples = [];

    public sealed class Fruit
    {
        /// <summary>In layout pixels.</summary>
        public Vector2 position;
        public float scale = 1;

        /// <summary>Seconds for which the apple shakes before it falls.</summary>
        public float shake = 1.5f;

        /// <summary>Seconds from the apple's fall until the next one shakes.</summary>
        public float delay = 2;
    }
}
