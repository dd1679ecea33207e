namespace Fishing;

public sealed partial class ItemMovingController
{
    const float TurnSeconds = 0.25f, SecondsBetweenTurns = 0.5f;

    /// <summary>Smallest width of a fish while it turns around, as a fraction of its length.</summary>
    const float Thickness = 0.55f;

    /// <summary>Distance that a fish keeps from others, relative to their combined radii, and how strongly it does so.</summary>
    const float Distance = 1.15f, Shyness = 2;

    static readonly List<ItemMovingController> near = [];

    /// <summary>Returns the velocity at which it wants to swim; zero while it rests.</summary>
    public Vector2 CaculateVelocity()
    {
        if (rest is { IsDone: false }) return Vector2.Zero;
        if (!canLook) return Unit(Unit(targetPosition - Root.Position) + ElbowRoom()) * speed;
        var school = ItemsInRange();
        FollowEldest(school);
        var way = Unit(targetPosition - Root.Position)
            + Cohesion(school) * coheisionBias + Aligment(school) * aligmentBias + Separation(school) * seperationBias + ElbowRoom();
        return Unit(way) * speed;
    }

    /// <summary>Returns the others of its kind that it sees. The list is shared, and overwritten by the next call.</summary>
    public List<ItemMovingController> ItemsInRange()
    {
        near.Clear();
        var heading = Unit(itemVelocity);
        var widest = MathF.Cos(coneAngle / 2 * (MathF.PI / 180));
        foreach (var other in AquariumControler.Instance!.Swimming)
        {
            if (other == this || other.Root.Name != Root.Name) continue;
            var way = other.Root.Position - Root.Position;
            if (way.Length() <= detectionRadius && (heading == Vector2.Zero || Vector2.Dot(heading, Unit(way)) >= widest)) near.Add(other);
        }
        return near;
    }

    /// <summary>Returns the direction to the centre of the school.</summary>
    public Vector2 Cohesion(List<ItemMovingController> school)
    {
        var middle = Vector2.Zero;
        foreach (var other in school) middle += other.Root.Position / school.Count;
        return school.Count == 0 ? Vector2.Zero : Unit(middle - Root.Position);
    }

    /// <summary>Returns the direction in which the school swims.</summary>
    public Vector2 Aligment(List<ItemMovingController> school)
    {
        var sum = Vector2.Zero;
        foreach (var other in school) sum += other.itemVelocity;
        return Unit(school.Count == 0 ? itemVelocity : sum);
    }

    /// <summary>Returns a push away from those in the school that are too close.</summary>
    public Vector2 Separation(List<ItemMovingController> school)
    {
        var away = Vector2.Zero;
        foreach (var other in school)
        {
            var way = Root.Position - other.Root.Position;
            away += Unit(way) * (1 - Math.Clamp(way.Length() / detectionRadius, 0, 1));
        }
        return away;
    }

    /// <summary>Returns a push away from items of any kind that it would overlap; only fish avoid them.</summary>
    Vector2 ElbowRoom()
    {
        var away = Vector2.Zero;
        if (!canFlip) return away;
        foreach (var other in AquariumControler.Instance!.Swimming)
        {
            var way = Root.Position - other.Root.Position;
            var room = Distance * (radius + other.radius);
            if (other != this && way.Length() < room) away += Unit(way) * (Shyness * (1 - way.Length() / room));
        }
        return away;
    }

    // The eldest leads; otherwise they would hold each other in place.
    void FollowEldest(List<ItemMovingController> school)
    {
        if (school.Count == 0 || coheisionBias <= 0) return;
        var swimming = AquariumControler.Instance!.Swimming;
        if (swimming.IndexOf(school[0]) < swimming.IndexOf(this)) targetPosition = school[0].targetPosition;
    }

    /// <summary>Tilts it with its heading, and turns it around when it swims the other way.</summary>
    public void LookRotation()
    {
        if (!canTurn) return;
        var heading = Angles.Of(itemVelocity);
        var isLeft = look.LocalScale.X < 0;
        if (canFlip && itemVelocity.Length() > speed / 4 && isLeft != MathF.Abs(heading) > flipRadius)
        {
            canTurn = false;
            isLeft = !isLeft;
            var (from, to) = isLeft ? (1, -1) : (-1, 1);
            Tweening.Value(from, to, TurnSeconds, side => look.LocalScale = Turned(side), look).Ease(Ease.InOutSine);
            After(SecondsBetweenTurns, () => canTurn = true);
        }
        var tilt = Math.Clamp(MathF.Atan2(itemVelocity.Y, MathF.Abs(itemVelocity.X)) * (180 / MathF.PI), -turnRadius, turnRadius);
        Root.LocalRotation += ((isLeft ? -tilt : tilt) - Root.LocalRotation) * Time.Delta;
    }

    /// <summary>Returns its scale while it turns, from facing right (1) to left (-1). It bulges a little in between.</summary>
    static Vector2 Turned(float side) => new(MathF.CopySign(float.Lerp(Thickness, 1, MathF.Abs(side)), side), 1.1f - 0.1f * MathF.Abs(side));

    internal static Vector2 Unit(Vector2 v) => v.Length() > 1e-5f ? Vector2.Normalize(v) : Vector2.Zero;
}
