/// <summary>A component of every fruit. Nothing in the game reads it.</summary>
public sealed class FallingObject : Component
{
    public Vector2 movementDirection;
    public required Body rigidbody2D;
    public float forceAmount, timeElapsed;
    public bool isMoving;
}
