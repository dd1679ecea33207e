namespace PimrbelTutorial;

/// <summary>A stork that flies in along a wave, drops what it carries, and flies on.</summary>
public sealed class StorkMove : Component
{
    public required SceneObject pointA, pointB, pointC;

    /// <summary>New parent of the object that the stork drops.</summary>
    public required SceneObject newParent;
    public float durationToB = 2, durationToC = 2;
    public float waveHeight = 1;
    public float timeDelay = 0.5f;
    public GiftMove? gift;

    bool hasFlown;

    public void MoveThroughPoints() => new Sequence(Owner)
        .Append(MoveToPoint(pointA, pointB, durationToB))
        .Gap(timeDelay)
        .Call(DropTheChildObject)
        .Append(MoveToPoint(pointB, pointC, durationToC));

    public Tween MoveToPoint(SceneObject startPoint, SceneObject targetPoint, float duration)
    {
        var start = startPoint.Position;
        return Tweening.Value(0, 1, duration, t =>
        {
            var target = targetPoint.Position;
            Owner.Position = new Vector2(start.X + t * (target.X - start.X), target.Y + MathF.Sin(MathF.Tau * t) * waveHeight);
        }, Owner);
    }

    public void DropTheChildObject()
    {
        if (Owner.Children.Count > 0) Owner.Children[0].SetParent(newParent);
    }

    protected override void OnEnable()
    {
        if (hasFlown) return;
        hasFlown = true;
        MoveThroughPoints();
    }
}
