namespace Fazzle;

/// <summary>A car that drives round the track until two cars touch.</summary>
public sealed class Car : Component
{
    const float LookAhead = 0.004f;

    public required CarLoop carGame;

    /// <summary>The part that is tinted in the car's colour.</summary>
    public required SpriteRenderer paint;
    public bool isMoving;

    /// <summary>Position of the car on the track, from 0 to 1.</summary>
    public float progress;

    public void Drive(float startProgress)
    {
        isMoving = true;
        progress = startProgress;
        UpdatePosition();
    }

    protected override void OnFrame()
    {
        if (!isMoving || carGame.haslose) return;
        progress = (progress + carGame.speed * Time.Delta / carGame.Track.Length) % 1;
        UpdatePosition();
    }

    void UpdatePosition()
    {
        var position = carGame.Track.At(progress);
        var ahead = carGame.Track.At((progress + LookAhead) % 1);
        Owner.Position = position;
        Owner.Rotation = Angles.Of(ahead - position);
    }
}
