namespace Snarvel;

/// <summary>Bézier paths, and flights along them at a speed that follows a curve.</summary>
static class CurvedFlight
{
    /// <summary>Minimum speed factor, so that a curve that drops to zero can't stop a flight.</summary>
    const float LeastFactor = 0.05f;

    public static Vector2 At(float t, Vector2 p0, Vector2 p1, Vector2 p2) => (1 - t) * (1 - t) * p0 + 2 * (1 - t) * t * p1 + t * t * p2;

    public static Vector2 At(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) =>
        (1 - t) * (1 - t) * (1 - t) * p0 + 3 * (1 - t) * (1 - t) * t * p1 + 3 * (1 - t) * t * t * p2 + t * t * t * p3;

    public static Vector2[] Way(int segments, Func<float, Vector2> at) => [.. Enumerable.Range(0, segments + 1).Select(i => at((float)i / segments))];

    /// <summary>Returns a quadratic or cubic path; the second control point is only used for cubic ones.</summary>
    public static Vector2[] Way(VisualFlyCurve.CurveType type, int segments, Vector2 start, Vector2 end, Vector2 first, Vector2 second) =>
        type == VisualFlyCurve.CurveType.Cubic
            ? VisualFlyCurve.DrawCurveCubicBezier(start, end, segments, first, second)
            : VisualFlyCurve.DrawCurveQuadraticBezier(start, end, segments, first);

    public static void Append(Sequence flight, SceneObject rect, Vector2[] way, float velocity, Curve factor)
    {
        for (var i = 1; i < way.Length; i++)
        {
            var speed = velocity * Math.Max(factor.At(i / (way.Length - 1f)), LeastFactor);
            flight.Append(rect.AnchorTo(way[i], Vector2.Distance(way[i - 1], way[i]) / speed).Ease(Ease.Linear));
        }
    }

    /// <summary>Returns the centre of an object as an anchored position for the children of <paramref name="parent"/>.</summary>
    public static Vector2 PlaceIn(SceneObject parent, SceneObject what) =>
        parent.FromWorld(what.ToWorld(what.Rect!.Local.Centre)) - parent.Rect!.Local.Centre;
}
