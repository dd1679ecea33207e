namespace Fazzle;

/// <summary>The target of a flying object, and the animations of both for take-off, hit and miss.</summary>
public sealed class MatchingTarget : Component
{
    /// <summary>The figure or sprite that the player sees.</summary>
    public required SceneObject body;
    public RigRenderer? figure;

    /// <summary>Size of the body across the direction of flight, in units.</summary>
    public required float breadth;

    /// <summary>Whether the object vanishes in the target, like a biscuit that is eaten. Otherwise it stays where it hit.</summary>
    public bool swallows;

    /// <summary>Whether a hit hides the target and the object, because an opened chest is shown instead.</summary>
    public bool opens;

    public void AnimateTakeOff(SceneObject movingObject, float seconds, bool isHit)
    {
        movingObject.PunchScale(0.25f, 0.18f, 2);
        if (swallows && isHit) movingObject.RotateBy(-360, seconds).Ease(Ease.Linear);
    }

    public void AnimateHit(SceneObject movingObject)
    {
        figure?.Play("Happy", loop: true);
        if (swallows) movingObject.ScaleTo(0, 0.12f).Ease(Ease.InQuad);
        if (!opens)
        {
            body.PunchScale(0.12f, 0.4f, 3);
            return;
        }
        body.ActiveSelf = false;
        movingObject.ActiveSelf = false;
    }

    /// <summary>Makes the object bounce off the body and fall, or fly past it and off the screen.</summary>
    public void AnimateMiss(SceneObject movingObject, bool isSideways)
    {
        const float roundness = 0.8f, depth = 7, flatArc = depth / 4;
        var reach = (breadth + movingObject.Get<SpriteRenderer>().LocalBounds.Height * roundness) / 2;
        var offset = movingObject.Position - body.Position;
        var bounces = MathF.Abs(isSideways ? offset.Y : offset.X) < reach;
        figure?.Play("Sad", loop: true);
        SoundManager.Instance.PlaySFX(bounces ? "Wood" : "Throw");
        if (bounces) body.PunchScale(-0.08f, 0.3f, 2);

        var (distance, height) = (isSideways, bounces) switch
        {
            (true, true) => (-2.5f, 1.6f),
            (true, false) => (8, flatArc),
            (false, true) => (MathF.CopySign(1.2f, offset.X), 3.2f),
            (false, false) => (0, 0),
        };
        movingObject.JumpTo(movingObject.Position + new Vector2(distance, -depth), height, 1, 1);
        movingObject.RotateBy(bounces ? 420 : -420, 1).Ease(Ease.Linear);
    }
}
