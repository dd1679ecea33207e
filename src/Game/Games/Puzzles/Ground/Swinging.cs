namespace Fazzle;

/// <summary>Moves things back and forth without end, as those do that must be stopped at the right moment.</summary>
static class Swinging
{
    /// <summary>The share of the time in which it starts, and that in which it stops; between them it keeps its speed.</summary>
    const float SoftShare = 0.08f;

    static readonly Curve softEnds = new([.. Enumerable.Range(0, 51).Select(static i => (i / 50f, Share(i / 50f)))]) { IsStraight = true };

    /// <summary>Speeds are units a second in the middle of the way; the way back may have another.</summary>
    public static Tween SwingTo(this SceneObject o, Vector2 end, float speed, float speedBack = 0)
    {
        if (speedBack <= 0 || speedBack == speed) return Leg(o, end, speed).Loops(-1, LoopKind.Yoyo);
        return new Sequence(o).Append(Leg(o, end, speed)).Append(Leg(o, o.Position, speedBack, end)).Loops(-1);
    }

    static Tween Leg(SceneObject o, Vector2 to, float speed, Vector2? from = null) =>
        o.MoveTo(to, Vector2.Distance(from ?? o.Position, to) / (speed * (1 - SoftShare))).Ease(softEnds);

    static float Share(float t) => t > 0.5f ? 1 - Share(1 - t) : (t < SoftShare ? t * t / (2 * SoftShare) : t - SoftShare / 2) / (1 - SoftShare);
}
