namespace Snarvel;

/// <summary>Lifts a reward from its position, holds it for a moment, and flies it along a curve to its target.</summary>
public sealed class VisualFlyCurve : master.Singleton<VisualFlyCurve>
{
    const float Lift = 100, LiftTime = 0.8f, GrowTime = 0.7f, Pause = 0.3f, ShrinkTime = 1, EndScale = 0.5f;

    public CurveType pathType;

    /// <summary>Template of the flying reward.</summary>
    public required ResUI resPrefab;

    /// <summary>Parent of the flying rewards.</summary>
    public required SceneObject holder;

    /// <summary>The object to which the next reward flies.</summary>
    public required SceneObject targetPosition;

    /// <summary>Speed factor along the path.</summary>
    public Curve curve = new((0, 1));

    /// <summary>Units per second.</summary>
    public float velocity = 1000;
    public int segmentCount = 50;
    public Vector2 offsetStart, offsetEnd;
    public required SceneObject controlPoint, controlPoint1;

    /// <summary>Starts a flight at the centre of an object.</summary>
    public void Visual(DataResource data, SceneObject position)
    {
        var reward = resPrefab.Owner.Clone(holder);
        reward.ActiveSelf = true;
        reward.Get<ResUI>().Init(data);

        var start = CurvedFlight.PositionIn(holder, position);
        var end = CurvedFlight.PositionIn(holder, targetPosition);
        reward.Rect.AnchoredPosition = start;
        reward.LocalScale = Vector2.Zero;

        var top = new Vector2(0, start.Y + Lift);
        controlPoint.Rect.AnchoredPosition = offsetStart + top;
        controlPoint1.Rect.AnchoredPosition = end + offsetEnd with { X = end.X < 0 ? -offsetEnd.X : offsetEnd.X };

        var flight = new Sequence(this).Insert(0, reward.AnchorTo(top, LiftTime)).Insert(0, reward.ScaleTo(1, GrowTime)).Gap(Pause);
        var departure = flight.Duration;
        DOAnchorPath(flight, reward, DrawPath(top, end), curve);
        flight.Insert(departure, reward.ScaleTo(EndScale, ShrinkTime)).Call(reward.Destroy).Id(this);
    }

    public Vector2[] DrawPath(Vector2 startPoint, Vector2 endPoint) =>
        CurvedFlight.Points(pathType, segmentCount, startPoint, endPoint, controlPoint.Rect.AnchoredPosition,
            controlPoint1.Rect.AnchoredPosition);

    public void DOAnchorPath(Sequence sq, SceneObject rect, Vector2[] position, Curve curveVelocity) =>
        CurvedFlight.Append(sq, rect, position, velocity, curveVelocity);

    public static Vector2[] DrawCurveQuadraticBezier(Vector2 startPoint, Vector2 endPoint, int segmentCount, Vector2 controlPoint) =>
        PointsOf(segmentCount, t => CalculateQuadraticBezierPoint(t, startPoint, controlPoint, endPoint));

    public static Vector2[] DrawCurveCubicBezier(Vector2 startPoint, Vector2 endPoint, int segmentCount, Vector2 controlPoint,
        Vector2 controlPoint1) =>
        PointsOf(segmentCount, t => CalculateCubicBezierPoint(t, startPoint, controlPoint, controlPoint1, endPoint));

    public static Vector2 CalculateQuadraticBezierPoint(float t, Vector2 p0, Vector2 p1, Vector2 p2) =>
        (1 - t) * (1 - t) * p0 + 2 * (1 - t) * t * p1 + t * t * p2;

    public static Vector2 CalculateCubicBezierPoint(float t, Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3) =>
        (1 - t) * (1 - t) * (1 - t) * p0 + 3 * (1 - t) * (1 - t) * t * p1 + 3 * (1 - t) * t * t * p2 + t * t * t * p3;

    // Flying rewards are only visual, so they can be removed.
    protected override void OnDisable()
    {
        Tweens.Kill(this);
        var rewards = holder.Children.Where(child => child != resPrefab.Owner && child.GetOrNull<ResUI>() != null);
        foreach (var reward in rewards) reward.Destroy();
    }

    /// <summary>Returns the points of a curve at equal steps of t, both ends included.</summary>
    static Vector2[] PointsOf(int segmentCount, Func<float, Vector2> curveAt) =>
        [.. Enumerable.Range(0, segmentCount + 1).Select(i => curveAt((float)i / segmentCount))];

    public enum CurveType { Quadratic, Cubic }
}
