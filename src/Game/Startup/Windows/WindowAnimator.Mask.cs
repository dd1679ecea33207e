using System.Collections;

public sealed partial class WindowAnimator
{
    const float RevealTime = 0.25f, FadeTime = 0.15f;
    const float StartOffset = -25, PeakOffset = 15, SettleOffset = -10;

    IEnumerator Uncover(SceneObject mask, Image cover, SceneObject contents)
    {
        contents.ActiveSelf = false;
        if (openDelay > 0)
        {
            cover.IsOn = false;
            yield return Wait.Realtime(openDelay);
        }
        cover.IsOn = true;
        cover.Tint = maskChildColor;
        yield return Over(RevealTime * (doubleSpeed ? 0.5f : 1) * (halfSpeed ? 2 : 1), progress =>
        {
            ScaleMask(mask, cover, MinScale + (1 - MinScale) * progress);
            Lift(progress <= 0.5f ? Lerp(StartOffset, PeakOffset, 2 * progress) : Lerp(PeakOffset, SettleOffset, 2 * progress - 1));
        });

        contents.ActiveSelf = true;
        yield return Over(FadeTime, progress =>
        {
            cover.Tint = Color.Lerp(maskChildColor, fadedChildColor, progress);
            Lift(Lerp(SettleOffset, 0, progress));
        });
        cover.IsOn = false;
    }

    /// <summary>Covers the window with its mask again and hides it. A speed of 2 is twice as fast.</summary>
    public void closeWithMask(float speedMod)
    {
        if (mask != null && maskChild != null && contents != null) Run(Cover(mask, maskChild, contents, speedMod > 0 ? speedMod : 1));
        else Owner.ActiveSelf = false;
    }

    IEnumerator Cover(SceneObject mask, Image cover, SceneObject contents, float speed)
    {
        cover.IsOn = true;
        contents.ActiveSelf = true;
        yield return Over(FadeTime / speed, progress => cover.Tint = Color.Lerp(fadedChildColor, maskChildColor, progress));
        contents.ActiveSelf = false;
        cover.Tint = maskChildColor;
        yield return Over(RevealTime / speed, progress => ScaleMask(mask, cover, 1 - (1 - MinScale) * progress));
        cover.IsOn = false;
        Owner.ActiveSelf = false;
    }

    /// <summary>Scales the mask, while the cover inside it keeps its size.</summary>
    static void ScaleMask(SceneObject mask, Image cover, float scale)
    {
        mask.LocalScale = new Vector2(scale);
        cover.Owner.LocalScale = new Vector2(1 / scale);
    }

    void Lift(float height)
    {
        if (!dontChangeLocalPos) myTrans.AnchoredPosition = transformStartingPos + new Vector2(0, height);
    }

    static float Lerp(float from, float to, float progress) => from + (to - from) * progress;
}
