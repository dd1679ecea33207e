namespace Fazzle;

/// <summary>A car that drives round the track until two cars touch.</summary>
public sealed class Car : Component
{
    const float LookAhead = 0.004f;

    public CarLoop carGame = null!;

    /// <summary>The part that is tinted in the car's colour.</summary>
    public SpriteRenderer paint = null!;
    public bool isMoving;

    /// <summary>Its position on the track, from 0 to 1.</summary>
    public float way;

    public void Drive(float from)
    {
        (isMoving, way) = (true, from);
        Place();
    }

    protected override void OnFrame()
    {
        if (!isMoving || carGame.haslose) return;
        way = (way + carGame.speed * Time.Delta / carGame.Track.Length) % 1;
        Place();
    }

    void Place()
    {
        var (here, ahead) = (carGame.Track.At(way), carGame.Track.At((way + LookAhead) % 1));
        Owner.Position = here;
        Owner.Rotation = Angles.Of(ahead - here);
    }
}
