namespace Engine;

/// <summary>Whether a body stays in place, moves only by its velocity or by code, or also reacts to forces and collisions.</summary>
public enum BodyKind { Static, Kinematic, Dynamic }

/// <summary>
/// Joins the colliders of an object, and of its descendants without a body of their own, into one rigid body.
/// A kinematic body moves by its velocity or by code (a tween), is stopped by nothing and pushes dynamic ones away.
/// </summary>
public sealed class Body : Component
{
    internal RigidBody? Rigid { get; private set; }

    public BodyKind Kind
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Apply();
        }
    } = BodyKind.Dynamic;

    public Vector2 Velocity
    {
        get => Rigid == null ? field : Rigid.SolverBody.LinearVelocity.ToEngine();
        set
        {
            field = value;
            Rigid?.SolverBody.LinearVelocity = value.ToSolver();
        }
    }

    /// <summary>Degrees a second.</summary>
    public float Spin
    {
        get => Rigid == null ? field : Rigid.SolverBody.AngularVelocity * (180 / MathF.PI);
        set
        {
            field = value;
            Rigid?.SolverBody.AngularVelocity = value * (MathF.PI / 180);
        }
    }

    public float Mass { get; set { field = MathF.Max(value, 1e-4f); Apply(); } } = 1;

    /// <summary>Moment of inertia about the centre of mass; follows from mass and shapes unless set.</summary>
    public float? Inertia { get; set { field = value; Apply(); } }

    public float GravityScale { get; set; } = 1;
    public float Drag { get; set { field = value; Apply(); } }
    public float SpinDrag { get; set { field = value; Apply(); } }
    public bool FreezeRotation { get; set { field = value; Apply(); } }
    public bool FreezePosition { get; set { field = value; Apply(); } }

    /// <summary>
    /// Whether a fast body is kept from passing through thin ones. A kinematic one then touches everything on its way,
    /// however far it is moved in one step; set this to false to teleport the body.
    /// </summary>
    public bool IsFast { get; set { field = value; Apply(); } }

    /// <summary>Whether the body takes part in the simulation at all.</summary>
    public bool Simulated { get; set { field = value; Apply(); } } = true;

    protected override void OnCreate()
    {
        var velocity = Velocity;
        var spin = Spin;
        Rigid = new RigidBody(Owner, this);
        Owner.Rigid = Rigid;
        Velocity = velocity;
        Spin = spin;
    }

    protected override void OnEnable() => Apply();
    protected override void OnDisable() => Apply();

    protected override void OnDestroy()
    {
        Rigid?.Remove();
        Rigid = null;
        Owner.Rigid = null;
    }

    void Apply()
    {
        if (Rigid == null) return;
        var solver = Rigid.SolverBody;
        solver.BodyType = RigidBody.TypeOf(Kind);
        solver.LinearDamping = Drag;
        solver.AngularDamping = SpinDrag;
        solver.FixedRotation = FreezeRotation;
        solver.IsBullet = IsFast;
        if (!solver.Enabled) Rigid.Rejoin();
        solver.Enabled = Simulated && IsLive;
        Rigid.NeedsMassUpdate = true;
    }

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
