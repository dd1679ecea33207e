namespace PimbrelJump;

/// <summary>Brings the crown of a new best score from the broken line to its place.</summary>
public sealed class FlyCrown : Component
{
    const float Seconds = 0.5f;

    public SceneObject objectCrown = null!, objectCrownImg = null!, _transformPositonTarget = null!;

    public void FlyCrownInGame()
    {
        objectCrown.ActiveSelf = true;
        objectCrown.MoveTo(_transformPositonTarget.Position, Seconds).Ease(Ease.InQuad).OnDone(() =>
        {
            objectCrown.ActiveSelf = false;
            objectCrownImg.ActiveSelf = true;
            LoopScale();
        });
    }

    void LoopScale() => objectCrownImg.ScaleTo(1.2f, Seconds).Ease(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);
}
