using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A line that is drawn point by point and then becomes a body. Its <see cref="LineRenderer"/>, added if missing, sets its look and width.
/// </summary>
public sealed class LineBody : Component
{
    /// <summary>A new point closer to the last one than this is ignored.</summary>
    const float Spacing = 0.08f;

    /// <summary>How far the body's shape may deviate from the line, as a fraction of its width.</summary>
    const float Coarseness = 0.15f;

    LineRenderer Line => field ??= GetOrNull<LineRenderer>() ?? Owner.Add<LineRenderer>();

    public float Length { get; private set; }
    public bool IsFinished => GetOrNull<Body>() != null;

    /// <summary>Extends the line to a world point.</summary>
    public void Extend(Vector2 world)
    {
        if (IsFinished) return;
        var point = Owner.FromWorld(world);
        if (Line.Points.Count > 0)
        {
            var step = Vector2.Distance(Line.Points[^1], point);
            if (step < Spacing) return;
            Length += step;
        }
        Line.Points.Add(point);
    }

    /// <summary>Turns the line into a body; a single point becomes a ball. The mass follows from the length unless given.</summary>
    public Body Finish(BodyKind kind = BodyKind.Dynamic, float? mass = null)
    {
        if (GetOrNull<Body>() is { } finished) return finished;
        if (Line.Points.Count == 0) Line.Points.Add(Vector2.Zero);
        if (Line.Points.Count == 1) Line.Points.Add(Line.Points[0] + new Vector2(0.01f, 0));
        MoveToCenter();
        Owner.Add(new LineCollider
        {
            Points = Simplified(CollectionsMarshal.AsSpan(Line.Points), Line.Width * Coarseness),
            Width = Line.Width,
        });
        return Owner.Add(new Body { Kind = kind, Mass = mass ?? MathF.Max(Length, Line.Width) });
    }

    void MoveToCenter()
    {
        var center = Vector2.Zero;
        foreach (var point in Line.Points) center += point / Line.Points.Count;
        var position = Owner.ToWorld(center);
        foreach (ref var point in CollectionsMarshal.AsSpan(Line.Points)) point -= center;
        Owner.Position = position;
    }

    /// <summary>Returns the line without points that are almost on a straight line between others.</summary>
    static Vector2[] Simplified(ReadOnlySpan<Vector2> line, float tolerance)
    {
        if (line.Length <= 2) return line.ToArray();
        var farthest = 0;
        var distance = 0f;
        for (var i = 1; i < line.Length - 1; i++)
        {
            var t = Vector2.Dot(line[i] - line[0], line[^1] - line[0]) / MathF.Max(1e-9f, Vector2.DistanceSquared(line[0], line[^1]));
            var deviation = Vector2.Distance(line[i], Vector2.Lerp(line[0], line[^1], Math.Clamp(t, 0, 1)));
            if (deviation > distance)
            {
                farthest = i;
                distance = deviation;
            }
        }
        if (distance <= tolerance) return [line[0], line[^1]];
        return [.. Simplified(line[..(farthest + 1)], tolerance), .. Simplified(line[farthest..], tolerance).AsSpan(1)];
    }
}
