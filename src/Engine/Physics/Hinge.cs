using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>Joins this object's body to another, or to the world, at a point around which both rotate freely.</summary>
public sealed class Hinge : Tie
{
    private protected override Joint CreateJoint(SolverBody own, SolverBody other) =>
        new RevoluteJoint(other, own, Owner.ToWorld(Anchor).ToSolver(), true);
}
