namespace Engine;

public sealed partial class Body
{
    /// <summary>Applies a force during the next step; several forces add up.</summary>
    public void ApplyForce(Vector2 force) => Rigid?.SolverBody.ApplyForce(force.ToSolver());

    /// <summary>Changes the velocity at once.</summary>
    public void ApplyImpulse(Vector2 impulse)
    {
        if (Kind == BodyKind.Dynamic) Velocity += impulse / Mass;
    }

    /// <summary>Applies an impulse at a world point, so that the body also starts to rotate.</summary>
    public void ApplyImpulse(Vector2 impulse, Vector2 at)
    {
        Physics.Synchronize();
        Rigid?.SolverBody.ApplyLinearImpulse(impulse.ToSolver(), at.ToSolver());
    }
}
