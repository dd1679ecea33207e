namespace Fazzle;

/// <summary>Follows the position of another object, and keeps its own object unscaled even if the parent is scaled.</summary>
sealed class PositionFollower : Component
{
    public required SceneObject other;

    protected override void OnLateFrame()
    {
        Owner.Position = other.Position;
        Owner.WorldScale = Vector2.One;
    }
}
