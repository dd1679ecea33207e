namespace Fazzle;

/// <summary>What a finger can mean when it is near.</summary>
interface IPlaced
{
    Vector2 Place { get; }
}
