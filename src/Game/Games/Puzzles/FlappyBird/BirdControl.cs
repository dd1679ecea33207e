namespace Fazzle;

/// <summary>Tilts the bird and handles its collisions: a gap scores a point, everything else ends the flight.</summary>
public sealed class BirdControl : Component
{
    const float DegreesPerSpeed = 7, MinAngle = -70, MaxAngle = 28;

    public required FlappyBird flappyBird;
    public bool isLose;

    protected override void OnTriggerBegin(Contact contact)
    {
        if (isLose) return;
        // Each gap counts only once.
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
        var degrees = Math.Clamp(Get<Body>().Velocity.Y * DegreesPerSpeed, MinAngle, MaxAngle);
        var figure = Owner.Children[0];
        figure.LocalRotation += (degrees - figure.LocalRotation) * Math.Min(1, Time.Delta * 12);
    }
}
