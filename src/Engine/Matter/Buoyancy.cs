using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// Water in which dynamic bodies float, centred on this object; its surface can be moved (or tweened) at any time.
/// With a <see cref="WaterSurface"/> on the same object, bodies ride on its waves and make new ones.
/// </summary>
public sealed class Buoyancy : Component
{
    const float LongestStep = 0.9f / Time.FixedStep;

    public float Width { get; set; } = 6;
    public float Depth { get; set; } = 4;

    /// <summary>Height of the calm surface above the object.</summary>
    public float SurfaceLevel { get; set; }

    /// <summary>Lift of a fully submerged body, relative to its weight: at 2 it floats half out of the water, below 1 it sinks.</summary>
    public float Lift { get; set; } = 2;

    /// <summary>How strongly the water slows movement and rotation.</summary>
    public float Drag { get; set; } = 2.5f;
    public float SpinDrag { get; set; } = 2;

    /// <summary>Velocity of the water, which carries bodies along.</summary>
    public Vector2 Flow { get; set; }

    /// <summary>The layers that float, one bit each.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Returns the height of the surface in the world, waves included, at a horizontal position.</summary>
    public float SurfaceAt(float x) => Owner.Position.Y + SurfaceLevel + (Get<WaterSurface>()?.WaveAt(x) ?? 0);

    protected override void OnFixedStep()
    {
        var (surface, middle) = (Get<WaterSurface>(), Owner.Position);
        foreach (var collider in Physics.Colliders)
        {
            if (collider is not { IsTrigger: false, Rigid: { IsDynamic: true, SolverBody.Enabled: true } body } || (Layers >> collider.Owner.Layer & 1) == 0) continue;
            var place = body.SolverBody.Position;
            if (MathF.Abs(place.X - middle.X) > Width / 2 || place.Y < middle.Y + SurfaceLevel - Depth) continue;
            foreach (var fixture in collider.Fixtures) Float(fixture, body, surface);
        }
    }

    void Float(Fixture fixture, RigidBody body, WaterSurface? surface)
    {
        var x = body.SolverBody.Position.X;
        var height = SurfaceAt(x);
        var up = Vector2.Normalize(new Vector2(-(surface?.SlopeAt(x) ?? 0), 1));
        var normal = up.ToSolver();
        body.SolverBody.GetTransform(out var place);
        var under = fixture.Shape.ComputeSubmergedArea(ref normal, Vector2.Dot(up, new Vector2(x, height)), ref place, out var middle);
        if (under <= 0 || body.Area <= 0) return;
        var (mass, velocity) = (body.SolverBody.Mass, body.SolverBody.LinearVelocity.ToEngine());
        var share = MathF.Min(1, under / body.Area);
        // Lift acts against gravity, and a weightless body has none.
        var lift = Physics.Gravity * (-Lift * (body.Body?.GravityScale ?? 1) * mass * share);
        body.SolverBody.ApplyForce(lift.ToSolver(), middle);
        body.SolverBody.ApplyForce(((Flow - velocity) * (MathF.Min(Drag, LongestStep) * mass * share)).ToSolver());
        body.SolverBody.ApplyTorque(-body.SolverBody.AngularVelocity * MathF.Min(SpinDrag, LongestStep) * body.SolverBody.Inertia * share);
        if (share < 1) surface?.Push(x, velocity.Y * share * (1 - share), MathF.Sqrt(body.Area));
    }
}
