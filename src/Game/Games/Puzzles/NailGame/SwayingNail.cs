namespace Fazzle;

/// <summary>A nail that had too much soda: it stands straight for a moment, and then sways.</summary>
public sealed class SwayingNail : Component
{
    public float degrees, seconds, unrest;

    /// <summary>It stands nearly straight for a good while each time.</summary>
    public bool lingers = true;

    /// <summary>What sinks, and how it looks; it sways about the hole, which stays where it is.</summary>
    public SceneObject nail = null!, picture = null!;
    public Vector2 hole;

    const float Hurry = 6, Slowest = 0.6f, PaceSpan = 0.9f;

    float age, widest, pace = 1;

    /// <summary>Straight enough for the hammer.</summary>
    public bool IsStraight => IsStraightAt(Owner.LocalRotation);

    internal static bool IsStraightAt(float degrees) => MathF.Abs(degrees) < 6;

    /// <summary>It jumps aside at once, as far as it ever sways, and comes back at a pace that nobody can count out.</summary>
    public void Startle()
    {
        widest = seconds * (MathF.Ceiling(2 * age / seconds - 0.5f) / 2 + 0.25f);
        pace = Slowest + PaceSpan * Dice.Shared.NextSingle();
    }

    protected override void OnFrame()
    {
        Owner.Position = hole;
        picture.LocalPosition = new Vector2(0, nail.Position.Y - hole.Y);
        age = AgeIn(Time.Delta);
        Owner.LocalRotation = DegreesIn(0);
    }

    float AgeIn(float later)
    {
        var hurried = Math.Clamp((widest - age) / Hurry, 0, later);
        return age + Hurry * hurried + pace * (later - hurried);
    }

    /// <summary>How it will lean some seconds from now, unless it is startled again.</summary>
    internal float DegreesIn(float later)
    {
        var then = AgeIn(later);
        var (slow, quick) = (MathF.Sin(MathF.Tau * then / seconds), MathF.Sin(MathF.Tau * then / seconds * 2.7f));
        // The third power lingers about the middle.
        return degrees * (lingers ? slow * slow * slow + unrest * quick * quick * quick : slow);
    }
}
