using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Ties this object's body to another, or to the world, at a point around which both turn freely.</summary>
public sealed class Hinge : Component
{
    RevoluteJoint? joint;

    public Body? Other { get; set; }

    /// <summary>The point on this object.</summary>
    public Vector2 Anchor { get; set; }

    protected override void OnEnable() => Physics.Hinges.Add(this);

    protected override void OnDisable()
    {
        Physics.Hinges.Remove(this);
        Untie();
    }

    /// <summary>Ties the bodies as soon as both are there.</summary>
    internal void Follow()
    {
        var own = Owner.GetAbove<Body>()?.Rigid?.Solver;
        var other = Other == null ? Physics.Ground : Other.Rigid?.Solver;
        if (joint != null && joint.BodyA == other && joint.BodyB == own) return;
        Untie();
        if (own == null || other == null || own == other) return;
        joint = new RevoluteJoint(other, own, Owner.ToWorld(Anchor).ToSolver(), true);
        Physics.World.Add(joint);
    }

    // A joint leaves the solver together with either of its bodies.
    void Untie()
    {
        if (joint is { BodyA.World: not null, BodyB.World: not null } && Physics.World.JointList.Contains(joint)) Physics.World.Remove(joint);
        joint = null;
    }
}
