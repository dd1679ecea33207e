namespace Engine;

/// <summary>A path through points, traversed at constant speed.</summary>
public sealed class TravelPath
{
    /// <summary>Number of straight segments that approximate a curve between two points.</summary>
    const int SegmentsPerSpan = 10;

    readonly List<Vector2> line = [];

    /// <summary>Length of the path up to each point of the line.</summary>
    readonly List<float> lengths = [0];

    public TravelPath(IReadOnlyList<Vector2> points, bool smooth = false, bool closed = false)
    {
        var spans = closed ? points.Count : points.Count - 1;
        line.Add(points[0]);
        for (var i = 0; i < spans; i++)
        {
            if (!smooth)
            {
                line.Add(Point(i + 1));
                continue;
            }
            for (var segment = 1; segment <= SegmentsPerSpan; segment++)
                line.Add(CatmullRom(Point(i - 1), Point(i), Point(i + 1), Point(i + 2), segment / (float)SegmentsPerSpan));
        }
        for (var i = 1; i < line.Count; i++) lengths.Add(lengths[^1] + Vector2.Distance(line[i - 1], line[i]));

        // Beyond its ends, an open path repeats its first or last point.
        Vector2 Point(int i) => closed ? points[(i + points.Count) % points.Count] : points[Math.Clamp(i, 0, points.Count - 1)];
    }

    public float Length => lengths[^1];

    /// <summary>Returns the point at a fraction of the length.</summary>
    public Vector2 At(float fraction)
    {
        var distance = Math.Clamp(fraction, 0, 1) * Length;
        var next = 1;
        while (next < line.Count - 1 && lengths[next] < distance) next++;
        if (next >= line.Count) return line[^1];
        var span = lengths[next] - lengths[next - 1];
        return span <= 0 ? line[next] : Vector2.Lerp(line[next - 1], line[next], (distance - lengths[next - 1]) / span);
    }

    static Vector2 CatmullRom(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
}
