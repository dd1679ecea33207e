using System.Collections;

public sealed partial class WindowAnimator
{
    const float RevealTime = 0.25f, FadeTime = 0.15f;
    const float Below = -25, Above = 15, Settling = -10;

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
        yield return Over(RevealTime * (doubleSpeed ? 0.5f : 1) * (halfSpeed ? 2 : 1), share =>
        {
            ScaleMask(mask, cover, SmallestScale + (1 - SmallestScale) * share);
            Lift(share <= 0.5f ? Mix(Below, Above, 2 * share) : Mix(Above, Settling, 2 * share - 1));
        });

        contents.ActiveSelf = true;
        yield return Over(FadeTime, share =>
        {
            cover.Tint = Color.Lerp(maskChildColor, fadedChildColor, share);
            Lift(Mix(Settling, 0, share));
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
        yield return Over(FadeTime / speed, share => cover.Tint = Color.Lerp(fadedChildColor, maskChildColor, share));
        contents.ActiveSelf = false;
        cover.Tint = maskChildColor;
        yield return Over(RevealTime / speed, share => ScaleMask(mask, cover, 1 - (1 - SmallestScale) * share));
        cover.IsOn = false;
        Owner.ActiveSelf = false;
    }

    /// <summary>The cover keeps its own size while the mask around it grows.</summary>
    static void ScaleMask(SceneObject mask, Image cover, float scale)
    {
        mask.LocalScale = new Vector2(scale);
        cover.Owner.LocalScale = new Vector2(1 / scale);
    }

    void Lift(float height)
    {
        if (!dontChangeLocalPos) myTrans.AnchoredPosition = transformStartingPos + new Vector2(0, height);
    }

    static float Mix(float from, float to, float share) => from + (to - from) * share;
}
