using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>
/// Joins this object's body to another, or to the world, at a point around which both rotate freely.
/// Switching the hinge off releases the body.
/// </summary>
public sealed class Hinge : Component
{
    Joint? joint;

    public Body? Other { get; set; }

    /// <summary>The attachment point in this object's space.</summary>
    public Vector2 Anchor { get; set; }

    protected override void OnEnable() => Physics.Hinges.Add(this);

    protected override void OnDisable()
    {
        Physics.Hinges.Remove(this);
        Release();
    }

    /// <summary>Creates the joint as soon as both bodies exist.</summary>
    internal void Synchronize()
    {
        var own = Owner.FindAbove<Body>()?.Rigid?.SolverBody;
        var other = Other == null ? Physics.Ground : Other.Rigid?.SolverBody;
        if (joint != null && joint.BodyA == other && joint.BodyB == own) return;
        Release();
        if (own == null || other == null || own == other) return;
        joint = new RevoluteJoint(other, own, Owner.ToWorld(Anchor).ToSolver(), useWorldCoordinates: true);
        Physics.World.Add(joint);
    }

    void Release()
    {
        // The solver removes a joint together with either of its bodies.
        if (joint is { BodyA.World: not null, BodyB.World: not null } && Physics.World.JointList.Contains(joint))
            Physics.World.Remove(joint);
        joint = null;
    }
}
