namespace Snarvel;

/// <summary>Bézier paths, and flights along them at a speed that follows a curve.</summary>
static class CurvedFlight
{
    /// <summary>Minimum speed factor, so that a curve that drops to zero can't stop a flight.</summary>
    const float MinFactor = 0.05f;

    /// <summary>Returns a point of a quadratic curve.</summary>
    public static Vector2 At(float t, Vector2 p0, Vector2 p1, Vector2 p2) => (1 - t) * (1 - t) * p0 + 2 * (1 - t) * t * p1 + t * t * p2;

    /// <summary>Returns a point of a cubic curve.</summary>
    public static Vector2 At(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) =>
        (1 - t) * (1 - t) * (1 - t) * p0 + 3 * (1 - t) * (1 - t) * t * p1 + 3 * (1 - t) * t * t * p2 + t * t * t * p3;

    /// <summary>Returns the points of a curve at equal steps of t, both ends included.</summary>
    public static Vector2[] Points(int segments, Func<float, Vector2> at) =>
        [.. Enumerable.Range(0, segments + 1).Select(i => at((float)i / segments))];

    /// <summary>Returns a quadratic or cubic path; the second control point is only used for cubic ones.</summary>
    public static Vector2[] Points(VisualFlyCurve.CurveType type, int segments, Vector2 start, Vector2 end,
        Vector2 control1, Vector2 control2) =>
        type == VisualFlyCurve.CurveType.Cubic
            ? VisualFlyCurve.DrawCurveCubicBezier(start, end, segments, control1, control2)
            : VisualFlyCurve.DrawCurveQuadraticBezier(start, end, segments, control1);

    /// <summary>Appends the flight of an object along a path; the factor is applied to the velocity.</summary>
    public static void Append(Sequence flight, SceneObject item, Vector2[] path, float velocity, Curve factor)
    {
        for (var i = 1; i < path.Length; i++)
        {
            var speed = velocity * Math.Max(factor.At(i / (path.Length - 1f)), MinFactor);
            flight.Append(item.AnchorTo(path[i], Vector2.Distance(path[i - 1], path[i]) / speed).Ease(Ease.Linear));
        }
    }

    /// <summary>Returns the centre of an object as an anchored position for the children of <paramref name="parent"/>.</summary>
    public static Vector2 PositionIn(SceneObject parent, SceneObject item) =>
        parent.FromWorld(item.ToWorld(item.Rect.Local.Center)) - parent.Rect.Local.Center;
}
