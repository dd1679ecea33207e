namespace MergeBoard;

/// <summary>
/// Lets the chain sag under what falls on it and spring back. Its links are kinematic,
/// so that no load, however heavy, tears the chain or slips through.
/// </summary>
public sealed class ChainSway : Component
{
    const float Stiffness = 90, Damping = 5, Coupling = 260, MaxDepth = 0.3f, RestThreshold = 0.002f;

    /// <summary>How far an impact pushes a link, per unit of momentum.</summary>
    const float Compliance = 0.035f;
    const float MaxPush = 0.25f;

    /// <summary>Fraction of a push that takes place in a single step.</summary>
    const float PushPerStep = 0.2f;

    public required Body[] links;

    float[] depths = [], speeds = [], previousDepths = [];
    Vector2[] restPositions = [];

    protected override void OnStart()
    {
        depths = new float[links.Length];
        speeds = new float[links.Length];
        previousDepths = new float[links.Length];
        restPositions = [.. links.Select(static link => link.Owner.LocalPosition)];
    }

    /// <summary>Pushes a link down when something lands on it.</summary>
    public void Push(Body link, float speed, float mass)
    {
        var index = Array.IndexOf(links, link);
        if (index >= 0) speeds[index] -= MathF.Min(speed * mass * Compliance, MaxPush) / Time.FixedStep * PushPerStep;
    }

    protected override void OnFixedStep()
    {
        depths.CopyTo(previousDepths, 0);
        for (var i = 0; i < links.Length; i++)
        {
            if (links[i].Kind != BodyKind.Kinematic) continue;
            var left = i > 0 ? previousDepths[i - 1] : 0;
            var right = i < links.Length - 1 ? previousDepths[i + 1] : 0;
            var pull = Coupling * ((left + right) / 2 - previousDepths[i]);
            speeds[i] += (pull - Stiffness * previousDepths[i] - Damping * speeds[i]) * Time.FixedStep;
            depths[i] = Math.Clamp(depths[i] + speeds[i] * Time.FixedStep, -MaxDepth, MaxDepth / 2);
            if (MathF.Abs(depths[i]) + MathF.Abs(speeds[i]) < RestThreshold)
            {
                depths[i] = 0;
                speeds[i] = 0;
            }
            var position = restPositions[i] + new Vector2(0, depths[i]);
            if (links[i].Owner.LocalPosition != position) links[i].Owner.LocalPosition = position;
        }
    }
}
