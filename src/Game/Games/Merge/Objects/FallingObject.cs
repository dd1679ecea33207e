/// <summary>Marks what splashes when it meets the water.</summary>
public class FallingObject : Component
{
    public Vector2 movementDirection;
    public Body rigidbody2D = null!;
    public float forceAmount, timeElapsed;
    public bool isMoving;
}
