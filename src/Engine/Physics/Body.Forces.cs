namespace Engine;

public sealed partial class Body
{
    /// <summary>Works until the next step; several add up.</summary>
    public void Push(Vector2 force) => Rigid?.SolverBody.ApplyForce(force.ToSolver());

    /// <summary>Changes the velocity at once.</summary>
    public void Kick(Vector2 impulse)
    {
        if (Kind == BodyKind.Dynamic) Velocity += impulse / Mass;
    }

    /// <summary>Kicks at a world point, so that the body also begins to turn.</summary>
    public void Kick(Vector2 impulse, Vector2 at)
    {
        Physics.Synchronise();
        Rigid?.SolverBody.ApplyLinearImpulse(impulse.ToSolver(), at.ToSolver());
    }
}
