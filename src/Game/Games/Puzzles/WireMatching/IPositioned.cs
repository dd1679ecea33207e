namespace Fazzle;

/// <summary>Something that the player can aim at: the nearest one within reach is chosen.</summary>
interface IPositioned
{
    Vector2 Position { get; }
}
