namespace PimbrelJump;

/// <summary>Flies the crown of a new best score from the broken tape to its position on the screen.</summary>
public sealed class FlyCrown : Component
{
    const float Seconds = 0.5f;

    public required SceneObject objectCrown, objectCrownImg, _transformPositonTarget;

    /// <summary>Position at which the crown hangs on the tape.</summary>
    public required Vector2 start;

    public void FlyCrownInGame()
    {
        objectCrown.ActiveSelf = true;
        var from = objectCrown.Position;
        // The target's position is read in each step, as it rises with the camera.
        Tweening.Value(0, 1, Seconds, t => objectCrown.Position = Vector2.Lerp(from, _transformPositonTarget.Position, t), objectCrown)
            .Ease(Ease.InQuad).OnDone(Arrive);
    }

    /// <summary>Hides the crown, so that it can be won again.</summary>
    public void Reset()
    {
        Tweens.Kill(objectCrown);
        Tweens.Kill(objectCrownImg);
        objectCrown.LocalPosition = start;
        objectCrownImg.LocalScale = Vector2.One;
        objectCrownImg.ActiveSelf = false;
        objectCrown.ActiveSelf = false;
    }

    /// <summary>Replaces the flying crown by the one on the screen.</summary>
    void Arrive()
    {
        objectCrown.ActiveSelf = false;
        objectCrownImg.ActiveSelf = true;
        LoopScale();
    }

    void LoopScale() => objectCrownImg.ScaleTo(1.2f, Seconds).PingPong();
}
