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
    /// <summary>A kinematic body that code moves further than this in one step is teleported: it doesn't push others at that speed.</summary>
    const float LongestMove = 1;

    /// <summary>An object that code moves further than this in one step touches nothing on its way.</summary>
    const float LongestWay = 2;

    /// <summary>A body that moves less than this in one step can't pass anything.</summary>
    const float SlowWay = 0.05f;

    /// <summary>A body that moves less than this, in units and radians, is at rest and drawn still and sharp: a fiftieth of a pixel is invisible.</summary>
    const float RestMove = 2e-4f, RestTurn = 4e-4f;

    const float FrozenMass = 1e15f;

    public readonly nkast.Aether.Physics2D.Dynamics.Body SolverBody;
    readonly SceneObject owner;
    readonly Body? body;
    int movesSeen = -1;
    Vector2 handMove, ownVelocity;
    float handTurn, ownSpin;
    Vector2 place, stepPlace, lastPlace;
    float angle, stepAngle, lastAngle;
    bool isNew = true, wasPut;

    public RigidBody(SceneObject owner, Body? body)
    {
        (this.owner, this.body) = (owner, body);
        SolverBody = Physics.World.CreateBody(owner.Position.ToSolver(), Radians(owner.Rotation), body == null ? BodyType.Static : TypeOf(body.Kind));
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

    /// <summary>Whether it is currently drawn between its positions of the last two steps.</summary>
    public bool IsBetweenSteps => (place != stepPlace || angle != stepAngle) && IsWhereItWasLed;

    /// <summary>Transforms from where the object is to where it is drawn.</summary>
    public Matrix3x2 ToSeen
    {
        get
        {
            var (seen, seenAngle) = (Vector2.Lerp(stepPlace, place, Time.StepShare), float.Lerp(stepAngle, angle, Time.StepShare));
            return FromWorld * Matrix3x2.CreateRotation(seenAngle) * Matrix3x2.CreateTranslation(seen);
        }
    }

    bool IsWhereItWasLed => owner.MoveCount == movesSeen || owner.Position == place;

    /// <summary>Total area of its shapes, in square units.</summary>
    public float Area { get; private set; }

    /// <summary>Whether mass and inertia have to be recomputed, as shapes or masses changed.</summary>
    public bool NeedsWeighing { get; set; } = true;

    public void Remove()
    {
        Physics.Bodies.Remove(this);
        if (SolverBody.World == Physics.World) Physics.World.Remove(SolverBody);
    }

    /// <summary>Moves the body to where code has put the object.</summary>
    public void Synchronise()
    {
        var matrix = owner.WorldMatrix;
        if (owner.MoveCount == movesSeen) return;
        var (from, fromAngle) = (place, angle);
        (place, angle) = (matrix.Translation, Radians(owner.Rotation));
        // An object that code has moved is drawn there at once, even if a query between two steps notices it first.
        (stepPlace, stepAngle) = (place, angle);
        if (movesSeen >= 0)
        {
            handMove += place - from;
            handTurn += MathF.IEEERemainder(angle - fromAngle, MathF.Tau);
        }
        movesSeen = owner.MoveCount;
        Place();
    }

    /// <summary>Updates mass and inertia from the shapes.</summary>
    public void Weigh()
    {
        if (!NeedsWeighing || body == null) return;
        NeedsWeighing = false;
        if (!IsDynamic) return;
        SolverBody.ResetMassData();
        Area = SolverBody.Mass;
        var share = body.Mass / SolverBody.Mass;
        var inertia = SolverBody.Inertia * share;
        SolverBody.Mass = body.Mass;
        // The solver expects it about the object's position.
        if (body.Inertia is { } given) inertia = MathF.Max(given, 1e-6f) + body.Mass * SolverBody.LocalCenter.LengthSquared();
        if (!body.FreezeRotation) SolverBody.Inertia = inertia > 0 ? inertia : body.Mass;
        if (body.FreezePosition) SolverBody.Mass = FrozenMass;
    }

    /// <summary>Called when it rejoins the simulation: its movement in the meantime doesn't count.</summary>
    public void Appear() => isNew = true;

    /// <summary>Where it was before this step, including moves by code; null if it was slow or teleported.</summary>
    public (Vector2 From, float Angle)? Rush =>
        isNew || wasPut || Vector2.DistanceSquared(lastPlace, place) < SlowWay * SlowWay ? null : (lastPlace, lastAngle);

    /// <summary>Its movement since the end of the last step.</summary>
    public Sweep Way
    {
        get
        {
            var isStill = isNew || wasPut;
            var (from, turn) = isStill ? (place, 0) : (lastPlace, MathF.IEEERemainder(angle - lastAngle, MathF.Tau));
            return new Sweep { C0 = from.ToSolver(), C = place.ToSolver(), A0 = angle - turn, A = angle };
        }
    }

    public void EndStep()
    {
        (lastPlace, lastAngle) = (place, angle);
        isNew = !SolverBody.Enabled;
    }

    public void BeforeStep()
    {
        (stepPlace, stepAngle) = (place, angle);
        if (body == null || !SolverBody.Enabled) return;
        if (IsDynamic)
        {
            if (body.FreezePosition) SolverBody.LinearVelocity = Vector2.Zero.ToSolver();
            else SolverBody.ApplyForce((Physics.Gravity * body.GravityScale * body.Mass).ToSolver());
        }
        else if (IsKinematic) TakeHandSpeed();
    }

    /// <summary>Lets a kinematic body that code moves push others at its real speed.</summary>
    void TakeHandSpeed()
    {
        (ownVelocity, ownSpin) = (SolverBody.LinearVelocity.ToEngine(), SolverBody.AngularVelocity);
        if (handMove.Length() > LongestMove) return;
        SolverBody.LinearVelocity = (ownVelocity + handMove / Time.FixedStep).ToSolver();
        SolverBody.AngularVelocity = ownSpin + handTurn / Time.FixedStep;
    }

    public void AfterStep()
    {
        if (body != null && SolverBody.Enabled)
        {
            if (IsKinematic) DropHandSpeed();
            var (to, toAngle) = (SolverBody.Position.ToEngine(), SolverBody.Rotation);
            if (Vector2.DistanceSquared(to, place) > RestMove * RestMove || MathF.Abs(toAngle - angle) > RestTurn)
            {
                (place, angle) = (to, toAngle);
                Lead();
            }
        }
        wasPut = handMove.Length() > LongestWay && !(IsKinematic && body!.IsFast);
        (handMove, handTurn) = (Vector2.Zero, 0);
    }

    /// <summary>Puts the object back if a parent has moved it since; returns whether that was needed.</summary>
    public bool Return()
    {
        if (!IsDynamic || owner.MoveCount == movesSeen) return false;
        Lead();
        return true;
    }

    void DropHandSpeed()
    {
        if (handMove == Vector2.Zero && handTurn == 0) return;
        SolverBody.LinearVelocity = ownVelocity.ToSolver();
        SolverBody.AngularVelocity = ownSpin;
        SolverBody.SetTransform((place + ownVelocity * Time.FixedStep).ToSolver(), angle + ownSpin * Time.FixedStep);
    }

    void Lead()
    {
        owner.Rotation = angle * (180 / MathF.PI);
        owner.Position = place;
        _ = owner.WorldMatrix;
        movesSeen = owner.MoveCount;
        NoteMatrix();
    }

    void Place()
    {
        SolverBody.SetTransform(place.ToSolver(), angle);
        NoteMatrix();
    }

    void NoteMatrix() => FromWorld = Matrix3x2.CreateTranslation(-place) * Matrix3x2.CreateRotation(-angle);

    public static BodyType TypeOf(BodyKind kind) => kind switch
    {
        BodyKind.Static => BodyType.Static,
        BodyKind.Kinematic => BodyType.Kinematic,
        _ => BodyType.Dynamic,
    };

    static float Radians(float degrees) => degrees * (MathF.PI / 180);
}
