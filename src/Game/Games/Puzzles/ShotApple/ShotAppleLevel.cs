namespace Fazzle;

sealed class ShotAppleLevel : DataMiniGame
{
    /// <summary>In the order in which they fall.</summary>
    public Fruit[] apples = [];

    public sealed class Fruit
    {
        /// <summary>In layout pixels.</summary>
        public Vector2 position;
        public float scale = 1;

        /// <summary>Seconds for which it shakes before it falls, and until the next one shakes.</summary>
        public float shake = 1.5f, delay = 2;
    }
}
