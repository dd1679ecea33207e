namespace Fazzle;

/// <summary>Turns a thing by a programme of speeds that begins anew after its last; each speed grows out of the one before.</summary>
sealed class Turning : Component
{
    const float SecondsToChange = 0.3f;

    /// <summary>Degrees a second, and for how long.</summary>
    public Vector2[] turns = [];

    /// <summary>Of all the speeds; below 0 it turns the other way.</summary>
    public float pace = 1;

    float age, speed;
    int step;

    protected override void OnStart() => speed = turns[^1].X;

    protected override void OnFrame()
    {
        age += Time.Delta;
        if (age >= turns[step].Y) (age, step) = (age - turns[step].Y, (step + 1) % turns.Length);
        speed += (turns[step].X * pace - speed) * Math.Min(1, Time.Delta * 3 / SecondsToChange);
        Owner.LocalRotation += speed * Time.Delta;
    }
}
