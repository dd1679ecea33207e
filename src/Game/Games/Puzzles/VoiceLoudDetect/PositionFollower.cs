namespace Fazzle;

/// <summary>Follows the position of another object, but not its rotation or scale.</summary>
sealed class PositionFollower : Component
{
    public required SceneObject other;

    protected override void OnLateFrame()
    {
        Owner.Position = other.Position;
        Owner.WorldScale = Vector2.One;
    }
}
