/*
 * Plays a star's flight in stages, each started by the end of the one before: two scale steps, the
 * flight and the arrival. VisualFly resets the star and starts the chain, Fly builds the sequence
 * along the path, and Arrive hides the star and calls back. Positions are in the coordinates of
 * startPosition's parent, so the star, the control points and the sparks must share that parent.
 */
namespace Snarvel;

/// <summary>Swells a star, flies it along a curve with a trail behind it, and bursts it at its target.</summary>
public sealed class VisualFlyStarBuiding : Component
{
    const float StepTime = 0.2f, PeakScale = 1.6f, SettledScale = 1.3f, Punch = 0.4f;

    public required SceneObject startPosition, endPosition, StarObject;
    public required SceneObject controlPoint, controlPoint1;
    public VisualFlyCurve.CurveType pathType;

    /// <summary>Units per second.</summary>
    public float velocity = 1000;
    /// <summary>
    /// A path has one point more than this: 50 segments give 51 points.
    /// </summary>
    public int segmentCount = 50;

    /// <summary>Scale on arrival.</summary>
    public float targetScale = 0.5f;

    /// <summary>Degrees to rotate during the flight.</summary>
    public float rotation;

    /// <summary>Speed factor along the path.</summary>
    public Curve curve = new((0, 1));

    /// <summary>Easing of the rotation.</summary>
    public Curve curveRotation = Curve.Linear;

    /// <summary>Easing of the scale.</summary>
    public Curve curveScale = Curve.Linear;
    public required Particles vfx_Scale, vfx_Boom;
    public required SceneObject obj_Trail, obj_Image;

    /// <summary>The object that bounces when the star arrives.</summary>
    public required SceneObject targetFly;
    public Clip? clip_starTrail, clip_starEnd, clip_starCompeleted;

    /// <summary>
    /// Undoes what the last flight left behind: a shrunken, rotated star with its parts hidden. The
    /// burst plays at rectVFX, while the star always flies to endPosition.
    /// </summary>
    public void VisualFly(SceneObject rectVFX, Action? cb)
    {
        StarObject.LocalScale = Vector2.Zero;
        StarObject.LocalRotation = 0;
        obj_Trail.ActiveSelf = true;
        obj_Image.ActiveSelf = true;
        StarObject.ActiveSelf = true;
        visualFly(StarObject, endPosition, rectVFX, cb);
    }

    public void visualFly(SceneObject objFly, SceneObject targetPosition, SceneObject rectVFX, Action? cb)
    {
        var parent = startPosition.Parent!;
        var start = startPosition.Rect.AnchoredPosition;
        var end = CurvedFlight.PositionIn(parent, targetPosition);
        objFly.Rect.AnchoredPosition = start;
        vfx_Boom.Owner.Rect.AnchoredPosition = CurvedFlight.PositionIn(parent, rectVFX);
        Play(clip_starCompeleted);
        // Scales to 1.6 and then 1.3 in 0.2 seconds each, so the flight starts after 0.4 seconds.
        // Start and end are already fixed by then, but the control points are read only when the
        // path is drawn.
        StarObject.ScaleTo(PeakScale, StepTime).Ease(Ease.Linear).Id(this).OnDone(() =>
        {
            vfx_Scale.Owner.Rect.AnchoredPosition = start;
            vfx_Scale.Play();
            StarObject.ScaleTo(SettledScale, StepTime).Ease(Ease.Linear).Id(this).OnDone(() => Fly(objFly, DrawPath(start, end), cb));
        });
    }

    public Vector2[] DrawPath(Vector2 startPoint, Vector2 endPoint) =>
        CurvedFlight.Points(pathType, segmentCount, startPoint, endPoint, controlPoint.Rect.AnchoredPosition,
            controlPoint1.Rect.AnchoredPosition);

    public void DOAnchorPath(Sequence sq, SceneObject rect, Vector2[] position, Curve curveVelocity) =>
        CurvedFlight.Append(sq, rect, position, velocity, curveVelocity);

    /// <summary>
    /// Stops whichever stage is running, since the scale steps and the flight all have this
    /// component as their id.
    /// </summary>
    protected override void OnDisable() => Tweens.Kill(this);

    void Fly(SceneObject objFly, Vector2[] path, Action? cb)
    {
        var flight = new Sequence(this);
        DOAnchorPath(flight, objFly, path, curve);
        // Read while the sequence holds only the path, so that rotation and scale last exactly as
        // long as the flight. The bounce of the target is added at this time and runs on after the
        // arrival.
        var length = flight.Duration;
        Play(clip_starTrail);
        flight.Insert(0, objFly.RotateBy(rotation, length).Ease(curveRotation))
            .Insert(0, objFly.ScaleTo(targetScale, length).Ease(curveScale))
            .CallAt(length, () => Arrive(cb))
            .Insert(length, targetFly.PunchScale(Punch, StepTime, 2))
            .Id(this);
    }

    /// <summary>
    /// The callback comes last, so that a new flight started by it isn't hidden again here.
    /// </summary>
    void Arrive(Action? cb)
    {
        vfx_Boom.Play();
        StarObject.ActiveSelf = false;
        obj_Trail.ActiveSelf = false;
        obj_Image.ActiveSelf = false;
        Play(clip_starEnd);
        cb?.Invoke();
    }

    static void Play(Clip? clip) => AudioManager.Instance?.PlayOneShot(clip);
}
