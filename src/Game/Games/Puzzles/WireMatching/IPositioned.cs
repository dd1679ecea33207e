namespace Fazzle;

/// <summary>A plug or an outlet. A touch picks up the nearest plug within reach; a dropped plug goes into the nearest outlet.</summary>
interface IPositioned
{
    Vector2 Position { get; }
}
