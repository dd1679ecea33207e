namespace Fazzle;

/// <summary>A nail that had too much soda: it stands straight for a moment, and then sways.</summary>
public sealed class SwayingNail : Component
{
    public float degrees, seconds, unrest;

    float age;

    /// <summary>Straight enough for the hammer.</summary>
    public bool IsStraight => MathF.Abs(Owner.LocalRotation) < 6;

    protected override void OnFrame()
    {
        age += Time.Delta;
        var (slow, quick) = (MathF.Sin(MathF.Tau * age / seconds), MathF.Sin(MathF.Tau * age / seconds * 2.7f));
        // The third power lingers about the middle.
        Owner.LocalRotation = degrees * (slow * slow * slow + unrest * quick * quick * quick);
    }
}
