namespace Fazzle;

/// <summary>A nail that had too much soda: it stands straight for a moment, and then sways.</summary>
public sealed class SwayingNail : Component
{
    public float degrees, seconds, unrest;

    /// <summary>What sinks, and how it looks; it sways about the hole, which stays where it is.</summary>
    public SceneObject nail = null!, picture = null!;
    public Vector2 hole;

    float age;

    /// <summary>Straight enough for the hammer.</summary>
    public bool IsStraight => MathF.Abs(Owner.LocalRotation) < 6;

    protected override void OnFrame()
    {
        Owner.Position = hole;
        picture.LocalPosition = new Vector2(0, nail.Position.Y - hole.Y);
        age += Time.Delta;
        var (slow, quick) = (MathF.Sin(MathF.Tau * age / seconds), MathF.Sin(MathF.Tau * age / seconds * 2.7f));
        // The third power lingers about the middle.
        Owner.LocalRotation = degrees * (slow * slow * slow + unrest * quick * quick * quick);
    }
}
