namespace Fazzle;

/// <summary>The basket. It leans as it moves, and shows what was caught.</summary>
public sealed class ObjectHolder : Component
{
    const float DegreesPerSpeed = 1.6f, MaxDegrees = 16, SecondsToFall = 0.12f;

    /// <summary>Sprites of the caught objects, shown one after another.</summary>
    public required List<SceneObject> objectToCatch;
    public int count;

    /// <summary>X of the basket in the previous frame.</summary>
    float before;

    public bool IsFull => count == objectToCatch.Count;

    /// <summary>Shows an object falling from where it was caught to its position in the basket.</summary>
    public void CatchObject(SceneObject item)
    {
        if (IsFull) return;
        Tweens.Kill(Owner, complete: true);
        var caught = objectToCatch[count];
        count++;
        var position = caught.LocalPosition;
        var rotation = caught.LocalRotation;
        caught.ActiveSelf = true;
        caught.Position = item.Position;
        caught.Rotation = item.Rotation;
        caught.MoveLocalTo(position, SecondsToFall).Ease(Ease.Linear);
        caught.RotateTo(rotation, SecondsToFall);
        Owner.PunchScale(0.12f, 0.25f, 2);
    }

    protected override void OnEnable() => before = Owner.Position.X;

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        var lean = Math.Clamp((before - Owner.Position.X) / Time.Delta * DegreesPerSpeed, -MaxDegrees, MaxDegrees);
        before = Owner.Position.X;
        Owner.LocalRotation += (lean - Owner.LocalRotation) * Math.Min(1, Time.Delta * 10);
    }
}
