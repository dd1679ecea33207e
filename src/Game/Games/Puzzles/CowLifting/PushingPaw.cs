namespace Fazzle;

/// <summary>The player's paw at the cow's hip: it waits where she needs it, and pushes where he taps.</summary>
sealed class PushingPaw : Component
{
    const float Reach = 0.3f, SecondsToPush = 0.05f, SecondsBack = 0.1f;

    /// <summary>How far from the cow's middle it waits, in units.</summary>
    public float distance;
    public SceneObject picture = null!;

    public void Push(bool isLeft)
    {
        Tweens.Kill(picture);
        Stand(isLeft);
        picture.LocalPosition = Vector2.Zero;
        new Sequence(picture).Append(picture.MoveLocalXTo(Reach, SecondsToPush)).Append(picture.MoveLocalXTo(0, SecondsBack));
    }

    public void Wait(bool isLeft)
    {
        if (!Tweens.IsRunning(picture)) Stand(isLeft);
    }

    void Stand(bool isLeft)
    {
        var side = isLeft ? -1 : 1;
        (Owner.LocalPosition, Owner.LocalScale) = (new Vector2(side * distance, 0), new Vector2(-side, 1));
    }
}
