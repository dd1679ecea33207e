using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>
/// Water in which dynamic bodies float. Its surface is centred on this object, and can be moved (or tweened) at any time.
/// With a <see cref="WaterSurface"/> on the same object, bodies ride on its waves and make new ones.
/// </summary>
public sealed class Buoyancy : Component
{
    /// <summary>A higher drag could reverse a movement within a single step.</summary>
    const float MaxDrag = 0.9f / Time.FixedStep;

    public float Width { get; set; } = 6;
    public float Depth { get; set; } = 4;

    /// <summary>Height of the calm surface above the object.</summary>
    public float SurfaceLevel { get; set; }

    /// <summary>Lift of a fully submerged body, relative to its weight: at 2 it floats half out of the water, below 1 it sinks.</summary>
    public float Lift { get; set; } = 2;

    /// <summary>How strongly the water slows movement.</summary>
    public float Drag { get; set; } = 2.5f;

    /// <summary>How strongly the water slows rotation.</summary>
    public float SpinDrag { get; set; } = 2;

    /// <summary>Velocity of the water, which carries bodies along.</summary>
    public Vector2 Flow { get; set; }

    /// <summary>The layers whose bodies float, one bit each.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>Returns the height of the surface in the world, waves included, at a horizontal position.</summary>
    public float SurfaceAt(float x) => Owner.Position.Y + SurfaceLevel + (GetOrNull<WaterSurface>()?.WaveAt(x) ?? 0);

    protected override void OnFixedStep()
    {
        var surface = GetOrNull<WaterSurface>();
        var center = Owner.Position;
        foreach (var collider in Physics.Colliders)
        {
            if (collider is not { IsTrigger: false, Rigid: { IsDynamic: true, SolverBody.Enabled: true } body }) continue;
            if ((Layers >> collider.Owner.Layer & 1) == 0) continue;
            var position = body.SolverBody.Position;
            if (MathF.Abs(position.X - center.X) > Width / 2 || position.Y < center.Y + SurfaceLevel - Depth) continue;
            foreach (var fixture in collider.Fixtures) ApplyForces(fixture, body, surface);
        }
    }

    void ApplyForces(Fixture fixture, RigidBody body, WaterSurface? surface)
    {
        var x = body.SolverBody.Position.X;
        var height = SurfaceAt(x);
        var up = Vector2.Normalize(new Vector2(-(surface?.SlopeAt(x) ?? 0), 1));
        var normal = up.ToSolver();
        body.SolverBody.GetTransform(out var transform);
        var offset = Vector2.Dot(up, new Vector2(x, height));
        var submergedArea = fixture.Shape.ComputeSubmergedArea(ref normal, offset, ref transform, out var center);
        if (submergedArea <= 0 || body.Area <= 0) return;

        var mass = body.SolverBody.Mass;
        var velocity = body.SolverBody.LinearVelocity.ToEngine();
        var fraction = MathF.Min(1, submergedArea / body.Area);

        // Lift acts against gravity, so a weightless body gets none.
        var lift = Physics.Gravity * (-Lift * (body.Body?.GravityScale ?? 1) * mass * fraction);
        body.SolverBody.ApplyForce(lift.ToSolver(), center);
        body.SolverBody.ApplyForce(((Flow - velocity) * (MathF.Min(Drag, MaxDrag) * mass * fraction)).ToSolver());
        body.SolverBody.ApplyTorque(-body.SolverBody.AngularVelocity * MathF.Min(SpinDrag, MaxDrag) * body.SolverBody.Inertia * fraction);
        if (fraction < 1) surface?.Push(x, velocity.Y * fraction * (1 - fraction), MathF.Sqrt(body.Area));
    }
}
