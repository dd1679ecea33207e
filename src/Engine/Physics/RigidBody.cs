using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// A body of the solver and the object that it moves with: that of a <see cref="Body"/>, or of a collider that has none.
/// When code moves the object, the body follows; after a step, the object follows the body.
/// </summary>
sealed class RigidBody
{
    /// <summary>
    /// A kinematic body that code moves further than this in one step is teleported: it doesn't push others at that speed.
    /// </summary>
    const float MaxMove = 1;

    /// <summary>
    /// An object that code moves further than this in one step touches nothing on its way,
    /// unless its body is kinematic and has <see cref="Body.IsFast"/> set.
    /// </summary>
    const float MaxSweep = 2;

    /// <summary>A body that moves less than this in one step can't pass anything.</summary>
    const float MinSweep = 0.05f;

    /// <summary>
    /// A body that moves less than this in one step is at rest and drawn still and sharp: a fiftieth of a pixel is invisible.
    /// </summary>
    const float RestMove = 2e-4f;

    /// <summary>A body that rotates by more than this angle in one step, in radians, isn't at rest.</summary>
    const float RestRotation = 4e-4f;

    const float FrozenMass = 1e15f;

    public readonly nkast.Aether.Physics2D.Dynamics.Body SolverBody;
    readonly SceneObject owner;
    readonly Body? body;
    int lastMoveCount = -1;
    Vector2 manualMove, ownVelocity;
    float manualRotation, ownSpin;
    Vector2 position, previousPosition, sweepStartPosition;
    float angle, previousAngle, sweepStartAngle;
    bool isNew = true, wasTeleported;

    public RigidBody(SceneObject owner, Body? body)
    {
        this.owner = owner;
        this.body = body;
        SolverBody = Physics.World.CreateBody(owner.Position.ToSolver(), Radians(owner.Rotation),
            body == null ? BodyType.Static : TypeOf(body.Kind));
        SolverBody.SleepingAllowed = false;
        SolverBody.Tag = this;
        Physics.Bodies.Add(this);
    }

    public SceneObject Owner => owner;
    public Body? Body => body;
    public bool IsDynamic => SolverBody.BodyType == BodyType.Dynamic;
    public bool IsKinematic => SolverBody.BodyType == BodyType.Kinematic;

    /// <summary>Transforms from world space to the body's, which is rotated but never scaled.</summary>
    public Matrix3x2 FromWorld { get; private set; }

    /// <summary>Whether the object is currently drawn between its positions of the last two steps.</summary>
    public bool IsBetweenSteps => (position != previousPosition || angle != previousAngle) && IsOwnerInPlace;

    /// <summary>Transforms from where the object is to where it is drawn.</summary>
    public Matrix3x2 ToRendered
    {
        get
        {
            var renderPosition = Vector2.Lerp(previousPosition, position, Time.StepFraction);
            var renderAngle = float.Lerp(previousAngle, angle, Time.StepFraction);
            return FromWorld * Matrix3x2.CreateRotation(renderAngle) * Matrix3x2.CreateTranslation(renderPosition);
        }
    }

    bool IsOwnerInPlace => owner.MoveCount == lastMoveCount || owner.Position == position;

    /// <summary>Total area of its shapes, in square units.</summary>
    public float Area { get; private set; }

    /// <summary>Whether mass and inertia have to be recomputed, because shapes or masses have changed.</summary>
    public bool NeedsMassUpdate { get; set; } = true;

    /// <summary>Position and angle at the end of the last step; null if the body has hardly moved since, or was teleported.</summary>
    public (Vector2 Position, float Angle)? SweepStart =>
        isNew || wasTeleported || Vector2.DistanceSquared(sweepStartPosition, position) < MinSweep * MinSweep
            ? null
            : (sweepStartPosition, sweepStartAngle);

    /// <summary>The body's movement since the end of the last step.</summary>
    public Sweep Sweep
    {
        get
        {
            var isStill = isNew || wasTeleported;
            var from = isStill ? position : sweepStartPosition;
            var rotation = isStill ? 0 : MathF.IEEERemainder(angle - sweepStartAngle, MathF.Tau);
            return new Sweep { C0 = from.ToSolver(), C = position.ToSolver(), A0 = angle - rotation, A = angle };
        }
    }

    public void Remove()
    {
        Physics.Bodies.Remove(this);
        if (SolverBody.World == Physics.World) Physics.World.Remove(SolverBody);
    }

    /// <summary>Moves the body to where code has put the object.</summary>
    public void Synchronize()
    {
        var matrix = owner.WorldMatrix;
        if (owner.MoveCount == lastMoveCount) return;
        var from = position;
        var fromAngle = angle;
        position = matrix.Translation;
        angle = Radians(owner.Rotation);
        // An object that code has moved is drawn there at once, even if a query between two steps notices it first.
        previousPosition = position;
        previousAngle = angle;
        if (lastMoveCount >= 0)
        {
            manualMove += position - from;
            manualRotation += MathF.IEEERemainder(angle - fromAngle, MathF.Tau);
        }
        lastMoveCount = owner.MoveCount;
        MoveSolverBody();
    }

    /// <summary>Updates mass and inertia from the shapes.</summary>
    public void UpdateMass()
    {
        if (!NeedsMassUpdate || body == null) return;
        NeedsMassUpdate = false;
        if (!IsDynamic) return;
        SolverBody.ResetMassData();
        Area = SolverBody.Mass;
        var scale = body.Mass / SolverBody.Mass;
        var inertia = SolverBody.Inertia * scale;
        SolverBody.Mass = body.Mass;
        // The solver expects the inertia about the object's position.
        if (body.Inertia is { } ownInertia) inertia = MathF.Max(ownInertia, 1e-6f) + body.Mass * SolverBody.LocalCenter.LengthSquared();
        if (!body.FreezeRotation) SolverBody.Inertia = inertia > 0 ? inertia : body.Mass;
        if (body.FreezePosition) SolverBody.Mass = FrozenMass;
    }

    /// <summary>Called when the body rejoins the simulation: its movement in the meantime doesn't count.</summary>
    public void Rejoin() => isNew = true;

    public void RecordPosition()
    {
        sweepStartPosition = position;
        sweepStartAngle = angle;
        isNew = !SolverBody.Enabled;
    }

    public void BeforeStep()
    {
        previousPosition = position;
        previousAngle = angle;
        if (body == null || !SolverBody.Enabled) return;
        if (IsDynamic)
        {
            if (body.FreezePosition) SolverBody.LinearVelocity = Vector2.Zero.ToSolver();
            else SolverBody.ApplyForce((Physics.Gravity * body.GravityScale * body.Mass).ToSolver());
        }
        else if (IsKinematic)
        {
            ApplyManualVelocity();
        }
    }

    /// <summary>Lets a kinematic body that code moves push others at its real speed.</summary>
    void ApplyManualVelocity()
    {
        ownVelocity = SolverBody.LinearVelocity.ToEngine();
        ownSpin = SolverBody.AngularVelocity;
        if (manualMove.Length() > MaxMove) return;
        SolverBody.LinearVelocity = (ownVelocity + manualMove / Time.FixedStep).ToSolver();
        SolverBody.AngularVelocity = ownSpin + manualRotation / Time.FixedStep;
    }

    public void AfterStep()
    {
        if (body != null && SolverBody.Enabled)
        {
            if (IsKinematic) RestoreOwnVelocity();
            var to = SolverBody.Position.ToEngine();
            var toAngle = SolverBody.Rotation;
            if (Vector2.DistanceSquared(to, position) > RestMove * RestMove || MathF.Abs(toAngle - angle) > RestRotation)
            {
                position = to;
                angle = toAngle;
                MoveOwner();
            }
        }
        wasTeleported = manualMove.Length() > MaxSweep && !(IsKinematic && body!.IsFast);
        manualMove = Vector2.Zero;
        manualRotation = 0;
    }

    /// <summary>Puts the object back if a parent has moved it since; returns whether that was needed.</summary>
    public bool RestoreOwnerPosition()
    {
        if (!IsDynamic || owner.MoveCount == lastMoveCount) return false;
        MoveOwner();
        return true;
    }

    void RestoreOwnVelocity()
    {
        if (manualMove == Vector2.Zero && manualRotation == 0) return;
        SolverBody.LinearVelocity = ownVelocity.ToSolver();
        SolverBody.AngularVelocity = ownSpin;
        SolverBody.SetTransform((position + ownVelocity * Time.FixedStep).ToSolver(), angle + ownSpin * Time.FixedStep);
    }

    void MoveOwner()
    {
        owner.Rotation = angle * (180 / MathF.PI);
        owner.Position = position;
        // Unless the matrix is read now, the object's next move isn't counted.
        _ = owner.WorldMatrix;
        lastMoveCount = owner.MoveCount;
        UpdateFromWorld();
    }

    void MoveSolverBody()
    {
        SolverBody.SetTransform(position.ToSolver(), angle);
        UpdateFromWorld();
    }

    void UpdateFromWorld() => FromWorld = Matrix3x2.CreateTranslation(-position) * Matrix3x2.CreateRotation(-angle);

    public static BodyType TypeOf(BodyKind kind) => kind switch
    {
        BodyKind.Static => BodyType.Static,
        BodyKind.Kinematic => BodyType.Kinematic,
        _ => BodyType.Dynamic,
    };

    static float Radians(float degrees) => degrees * (MathF.PI / 180);
}
