namespace Fishing;

public sealed partial class ItemMovingController
{
    const float TurnSeconds = 0.25f, SecondsBetweenTurns = 0.5f;

    /// <summary>Smallest width of a fish while it turns around, as a fraction of its length.</summary>
    const float MinTurnWidth = 0.55f;

    /// <summary>
    /// Distance that a fish keeps from other items, as a multiple of their combined radii, and the strength of the push away.
    /// </summary>
    const float AvoidanceDistance = 1.15f, AvoidanceStrength = 2;

    static readonly List<ItemMovingController> neighbors = [];

    /// <summary>Returns the item's target velocity; zero while it rests.</summary>
    public Vector2 CaculateVelocity()
    {
        if (restRoutine is { IsDone: false }) return Vector2.Zero;
        if (!canLook) return Normalize(Normalize(targetPosition - Root.Position) + Avoidance()) * speed;
        var school = ItemsInRange();
        FollowLeader(school);
        var direction = Normalize(targetPosition - Root.Position)
            + Cohesion(school) * coheisionBias + Aligment(school) * aligmentBias + Separation(school) * seperationBias + Avoidance();
        return Normalize(direction) * speed;
    }

    /// <summary>Returns the items of the same kind within sight. The list is shared, and overwritten by the next call.</summary>
    public List<ItemMovingController> ItemsInRange()
    {
        neighbors.Clear();
        var heading = Normalize(itemVelocity);
        var minCosine = MathF.Cos(coneAngle / 2 * (MathF.PI / 180));
        foreach (var other in AquariumControler.Instance!.Swimming)
        {
            if (other == this || other.Root.Name != Root.Name) continue;
            var offset = other.Root.Position - Root.Position;
            if (offset.Length() <= detectionRadius && (heading == Vector2.Zero || Vector2.Dot(heading, Normalize(offset)) >= minCosine))
                neighbors.Add(other);
        }
        return neighbors;
    }

    /// <summary>Returns the direction to the centre of the school.</summary>
    public Vector2 Cohesion(List<ItemMovingController> school)
    {
        var center = Vector2.Zero;
        foreach (var other in school) center += other.Root.Position / school.Count;
        return school.Count == 0 ? Vector2.Zero : Normalize(center - Root.Position);
    }

    /// <summary>Returns the direction in which the school swims.</summary>
    public Vector2 Aligment(List<ItemMovingController> school)
    {
        var sum = Vector2.Zero;
        foreach (var other in school) sum += other.itemVelocity;
        return Normalize(school.Count == 0 ? itemVelocity : sum);
    }

    /// <summary>Returns a push away from the others in the school, which is stronger the closer they are.</summary>
    public Vector2 Separation(List<ItemMovingController> school)
    {
        var away = Vector2.Zero;
        foreach (var other in school)
        {
            var offset = Root.Position - other.Root.Position;
            away += Normalize(offset) * (1 - Math.Clamp(offset.Length() / detectionRadius, 0, 1));
        }
        return away;
    }

    /// <summary>Returns a push away from items of any kind that are too close; zero unless this item is a fish.</summary>
    Vector2 Avoidance()
    {
        var away = Vector2.Zero;
        if (!canFlip) return away;
        foreach (var other in AquariumControler.Instance!.Swimming)
        {
            var offset = Root.Position - other.Root.Position;
            var minDistance = AvoidanceDistance * (radius + other.radius);
            if (other != this && offset.Length() < minDistance)
                away += Normalize(offset) * (AvoidanceStrength * (1 - offset.Length() / minDistance));
        }
        return away;
    }

    // The fish that spawned first leads. If each chose its own target, they would hold each other in place.
    void FollowLeader(List<ItemMovingController> school)
    {
        if (school.Count == 0 || coheisionBias <= 0) return;
        var swimming = AquariumControler.Instance!.Swimming;
        if (swimming.IndexOf(school[0]) < swimming.IndexOf(this)) targetPosition = school[0].targetPosition;
    }

    /// <summary>Tilts the item towards its heading, and turns it around when the heading changes between left and right.</summary>
    public void LookRotation()
    {
        if (!canTurn) return;
        var heading = Angles.Of(itemVelocity);
        var isLeft = visual.LocalScale.X < 0;
        if (canFlip && itemVelocity.Length() > speed / 4 && isLeft != MathF.Abs(heading) > flipRadius)
        {
            canTurn = false;
            isLeft = !isLeft;
            var (from, to) = isLeft ? (1, -1) : (-1, 1);
            Tweening.Value(from, to, TurnSeconds, side => visual.LocalScale = ScaleAt(side), visual).Ease(Ease.InOutSine);
            After(SecondsBetweenTurns, () => canTurn = true);
        }
        var tilt = Math.Clamp(MathF.Atan2(itemVelocity.Y, MathF.Abs(itemVelocity.X)) * (180 / MathF.PI), -turnRadius, turnRadius);
        Root.LocalRotation += ((isLeft ? -tilt : tilt) - Root.LocalRotation) * Time.Delta;
    }

    /// <summary>
    /// Returns the scale of a fish while it turns: facing right at 1, facing left at -1, and bulging a little in between.
    /// </summary>
    static Vector2 ScaleAt(float side) =>
        new(MathF.CopySign(float.Lerp(MinTurnWidth, 1, MathF.Abs(side)), side), 1.1f - 0.1f * MathF.Abs(side));

    internal static Vector2 Normalize(Vector2 v) => v.Length() > 1e-5f ? Vector2.Normalize(v) : Vector2.Zero;
}
