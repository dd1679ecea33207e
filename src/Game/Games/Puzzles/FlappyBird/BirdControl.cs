namespace Fazzle;

/// <summary>Handles the bird's collisions: a gap scores a point, everything else ends the flight.</summary>
public sealed class BirdControl : Component
{
    const float DegreesForSpeed = 7, MostDown = -70, MostUp = 28;

    public FlappyBird flappyBird = null!;
    public bool isLose;

    protected override void OnTriggerBegin(Contact contact)
    {
        if (isLose) return;
        // Switched off, as the bird may leave the gap and re-enter it at its far edge.
        contact.Other.IsOn = false;
        flappyBird.IncreaseScore();
    }

    protected override void OnContactBegin(Contact contact)
    {
        if (isLose) return;
        isLose = true;
        flappyBird.EndGame();
    }

    protected override void OnFrame()
    {
        if (!flappyBird.IsFlying) return;
        var degrees = Math.Clamp(Get<Body>()!.Velocity.Y * DegreesForSpeed, MostDown, MostUp);
        var picture = Owner.Children[0];
        picture.LocalRotation += (degrees - picture.LocalRotation) * Math.Min(1, Time.Delta * 12);
    }
}
