namespace Fazzle;

/// <summary>A car on its way round the track. It drives as long as nobody has touched.</summary>
public sealed class Car : Component
{
    const float LookAhead = 0.004f;

    public CarLoop carGame = null!;

    /// <summary>Takes the car's colour.</summary>
    public SpriteRenderer paint = null!;
    public bool isMoving;

    /// <summary>Its share of the way round.</summary>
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
