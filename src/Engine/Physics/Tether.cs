using nkast.Aether.Physics2D.Dynamics.Joints;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine;

/// <summary>Keeps a point of this object's body within a distance of a point on another, like a string.</summary>
public sealed class Tether : Tie
{
    /// <summary>The attachment point in the other body's space, or in the world if there is no other body.</summary>
    public Vector2 OtherAnchor { get; set { field = value; Untie(); } }
    public float Length { get; set { field = value; Untie(); } } = 1;

    private protected override Joint CreateJoint(SolverBody own, SolverBody other) =>
        new RopeJoint(other, own, (Other?.Owner.ToWorld(OtherAnchor) ?? OtherAnchor).ToSolver(), Owner.ToWorld(Anchor).ToSolver(), true)
        {
            MaxLength = Length,
        };
}
