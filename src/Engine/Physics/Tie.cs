using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>Ties this object's body to another, or to the world. Switching the tie off releases the body.</summary>
public abstract class Tie : Component
{
    Joint? joint;

    public Body? Other { get; set; }

    /// <summary>The attachment point in this object's space.</summary>
    public Vector2 Anchor { get; set; }

    protected override void OnEnable() => Physics.Ties.Add(this);

    protected override void OnDisable()
    {
        Physics.Ties.Remove(this);
        Untie();
    }

    private protected abstract Joint CreateJoint(SolverBody own, SolverBody other);

    /// <summary>Creates the joint as soon as both bodies exist.</summary>
    internal void Synchronize()
    {
        var own = Owner.FindAbove<Body>()?.Rigid?.SolverBody;
        var other = Other == null ? Physics.Ground : Other.Rigid?.SolverBody;
        if (joint != null && joint.BodyA == other && joint.BodyB == own) return;
        Untie();
        if (own == null || other == null || own == other) return;
        joint = CreateJoint(own, other);
        Physics.World.Add(joint);
    }

    // The solver removes a joint together with either of its bodies.
    private protected void Untie()
    {
        if (joint is { BodyA.World: not null, BodyB.World: not null } && Physics.World.JointList.Contains(joint))
            Physics.World.Remove(joint);
        joint = null;
    }
}
