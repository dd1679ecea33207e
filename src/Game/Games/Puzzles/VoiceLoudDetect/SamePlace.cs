namespace Fazzle;

/// <summary>Stays where another thing is, upright and unscaled.</summary>
sealed class SamePlace : Component
{
    public SceneObject other = null!;

    protected override void OnLateFrame() => (Owner.Position, Owner.WorldScale) = (other.Position, Vector2.One);
}
