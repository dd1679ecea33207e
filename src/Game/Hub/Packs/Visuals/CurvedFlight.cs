namespace Snarvel;

/// <summary>Bézier paths, and flights along them at a speed that follows a curve.</summary>
static class CurvedFlight
{
    /// <summary>Minimum speed factor, so that a curve that drops to zero can't stop a flight.</summary>
    const float MinFactor = 0.05f;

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
