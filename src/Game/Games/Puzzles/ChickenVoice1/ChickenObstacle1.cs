namespace Fazzle;

/// <summary>Moves a platform or an enemy back and forth, slowing down at both ends.</summary>
public sealed class ChickenObstacle1 : Component
{
    public required Vector2 startPos, endPos;

    /// <summary>Seconds for one direction.</summary>
    public required float time;

    /// <summary>Whether the object turns to face the direction in which it moves.</summary>
    public bool isTurnAround;
    public required Body rb;

    float age;

    /// <summary>Returns the object's position a number of seconds from now.</summary>
    internal Vector2 PositionAfter(float seconds) => Vector2.Lerp(startPos, endPos, (1 - MathF.Cos(MathF.PI * (age + seconds) / time)) / 2);

    protected override void OnFixedStep()
    {
        rb.Velocity = (PositionAfter(Time.FixedStep) - Owner.Position) / Time.FixedStep;
        age += Time.FixedStep;
        if (isTurnAround && MathF.Abs(rb.Velocity.X) > 0.2f) Owner.LocalScale = new Vector2(MathF.Sign(rb.Velocity.X), 1);
    }
}
