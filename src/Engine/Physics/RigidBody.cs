using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// A body of the solver and the object that it moves with: that of a <see cref="Body"/>, or of a collider that has none.
/// An object that was moved by hand takes the body along; after a step the body takes the object along.
/// </summary>
sealed class RigidBody
{
    /// <summary>Further than this in one step an object is put somewhere else rather than moved.</summary>
    const float LongestMove = 1;

    /// <summary>Further than this an object that was moved by hand touches nothing on its way.</summary>
    const float LongestWay = 2;

    /// <summary>A shorter way in one step passes nothing.</summary>
    const float SlowWay = 0.05f;

    /// <summary>What moves less than this, in units and in radians, rests: its picture stands still and sharp. A fiftieth of a pixel is not seen.</summary>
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

    /// <summary>From the world to the body, which turns but is never scaled.</summary>
    public Matrix3x2 FromWorld { get; private set; }

    /// <summary>Whether it still is on its way between its last two steps in the picture that is drawn now.</summary>
    public bool IsBetweenSteps => (place != stepPlace || angle != stepAngle) && IsWhereItWasLed;

    /// <summary>Leads from where the object is to where it is seen.</summary>
    public Matrix3x2 ToSeen
    {
        get
        {
            var (seen, seenAngle) = (Vector2.Lerp(stepPlace, place, Time.StepShare), float.Lerp(stepAngle, angle, Time.StepShare));
            return FromWorld * Matrix3x2.CreateRotation(seenAngle) * Matrix3x2.CreateTranslation(seen);
        }
    }

    bool IsWhereItWasLed => owner.MoveCount == movesSeen || owner.Position == place;

    /// <summary>Of all its shapes, in square units.</summary>
    public float Area { get; private set; }

    /// <summary>Set when shapes or masses changed.</summary>
    public bool NeedsWeighing { get; set; } = true;

    public void Remove()
    {
        Physics.Bodies.Remove(this);
        if (SolverBody.World == Physics.World) Physics.World.Remove(SolverBody);
    }

    /// <summary>Goes where the object was put.</summary>
    public void Synchronise()
    {
        var matrix = owner.WorldMatrix;
        if (owner.MoveCount == movesSeen) return;
        var (from, fromAngle) = (place, angle);
        (place, angle) = (matrix.Translation, Radians(owner.Rotation));
        // What a hand put somewhere is seen there at once, also when a query between two steps notices it first.
        (stepPlace, stepAngle) = (place, angle);
        if (movesSeen >= 0)
        {
            handMove += place - from;
            handTurn += MathF.IEEERemainder(angle - fromAngle, MathF.Tau);
        }
        movesSeen = owner.MoveCount;
        Place();
    }

    /// <summary>Brings mass and inertia in line with the shapes.</summary>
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
        // The solver wants it about the object's place.
        if (body.Inertia is { } given) inertia = MathF.Max(given, 1e-6f) + body.Mass * SolverBody.LocalCenter.LengthSquared();
        if (!body.FreezeRotation) SolverBody.Inertia = inertia > 0 ? inertia : body.Mass;
        if (body.FreezePosition) SolverBody.Mass = FrozenMass;
    }

    /// <summary>What it did while it took no part doesn't count as a way.</summary>
    public void Appear() => isNew = true;

    /// <summary>Where it came from in this step, including moves by hand; null when it was slow or was put somewhere else.</summary>
    public (Vector2 From, float Angle)? Rush =>
        isNew || wasPut || Vector2.DistanceSquared(lastPlace, place) < SlowWay * SlowWay ? null : (lastPlace, lastAngle);

    /// <summary>From its place at the end of the last step to that of now.</summary>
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

    /// <summary>A kinematic body that something moves by hand pushes others with its real speed.</summary>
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

    /// <summary>Puts the object back when one above it was led after it; true when that was needed.</summary>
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
