using System.Collections;

/// <summary>
/// Animates a window each time it is enabled: it grows along a curve, or a mask reveals it while it bounces. This runs
/// in real time, so that windows also open while the game is paused. Nothing in the game uses this.
/// </summary>
public sealed class WindowAnimator : Component
{
    const float GrowTime = 0.35f, MinScale = 0.01f;
    const float RevealTime = 0.25f, FadeTime = 0.15f;
    const float StartOffset = -25, PeakOffset = 15, SettleOffset = -10;

    /// <summary>The height that each step of a shake reaches, and its speed in steps per second.</summary>
    static readonly (float Height, float Rate)[] bounce = [(10, 20), (-5, 15), (2.5f, 10), (0, 10)];

    public Curve windowsOpenCurve = new((0, 0), (0.65f, 1.25f), (1, 1));
    public Image? blurBorder;

    /// <summary>Reveals the window, which grows instead if it has no mask.</summary>
    public SceneObject? mask;

    /// <summary>Covers the window inside the mask and fades away.</summary>
    public Image? maskChild;
    public SceneObject? contents;
    public Color fadedChildColor = Color.Clear;
    public float openDelay;
    public bool doubleSpeed, halfSpeed, dontChangeLocalPos;

    Routine? opening;
    Color maskChildColor;

    /// <summary>Position of the window at rest.</summary>
    public Vector2 transformStartingPos { get; private set; }

    UiRect myTrans => Owner.MakeRect();

    protected override void OnCreate()
    {
        maskChildColor = maskChild?.Tint ?? Color.Clear;
        transformStartingPos = myTrans.AnchoredPosition;
    }

    protected override void OnEnable()
    {
        openAgain();
        if (blurBorder != null) Run(blurBackground());
    }

    protected override void OnDisable() => blurBorder?.IsOn = false;

    public void openAgain() => opening = Run(AnimateOpen());

    /// <summary>Restarts the opening animation if the window is open.</summary>
    public void refreshAnimation()
    {
        if (!IsLive) return;
        opening?.Stop();
        openAgain();
    }

    /// <summary>Moves the window to a new resting position. Returns the previous one.</summary>
    public Vector2 moveWindowAndReturnOriginalPos(Vector2 position)
    {
        var previous = transformStartingPos;
        transformStartingPos = position;
        myTrans.AnchoredPosition = position;
        return previous;
    }

    public IEnumerator AnimateOpen()
    {
        if (mask != null && maskChild != null && contents != null) return Uncover(mask, maskChild, contents);
        return Grow();
    }

    /// <summary>Fades in the border.</summary>
    public IEnumerator blurBackground()
    {
        blurBorder!.IsOn = true;
        var blur = 0f;
        var timer = 0f;
        while (blur < 1)
        {
            timer += 2 * Time.UnscaledDelta;
            blurBorder.Tint = blurBorder.Tint.WithAlpha(blur);
            blur += (1 - blur) * Math.Min(timer, 1);
            yield return Wait.Frame;
        }
    }

    /// <summary>Shakes the contents up and down.</summary>
    public void bounceOnDamage()
    {
        if (Owner.IsActive && contents != null) Run(statBounceOnDamage());
    }

    public IEnumerator statBounceOnDamage()
    {
        var from = 0f;
        foreach (var (to, rate) in bounce)
        {
            var start = from;
            yield return Over(1 / rate, progress =>
                contents!.LocalPosition = contents.LocalPosition with { Y = Lerp(start, to, progress) });
            from = to;
        }
    }

    /// <summary>Covers the window with its mask again and hides it. A speed of 2 is twice as fast.</summary>
    public void closeWithMask(float speedMod)
    {
        if (mask != null && maskChild != null && contents != null) Run(Cover(mask, maskChild, contents, speedMod > 0 ? speedMod : 1));
        else Owner.ActiveSelf = false;
    }

    IEnumerator Grow()
    {
        if (openDelay > 0)
        {
            Owner.LocalScale = new Vector2(MinScale);
            yield return Wait.Realtime(openDelay);
        }
        yield return Over(GrowTime, progress => Owner.LocalScale = new Vector2(0.75f + 0.25f * windowsOpenCurve.At(progress)));
    }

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
        var seconds = RevealTime * (doubleSpeed ? 0.5f : 1) * (halfSpeed ? 2 : 1);
        yield return Over(seconds, progress =>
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

    /// <summary>Calls a step each frame with the fraction of the time that has passed, ending with 1.</summary>
    static IEnumerator Over(float seconds, Action<float> step)
    {
        var elapsed = 0f;
        while (elapsed <= seconds)
        {
            elapsed += Time.UnscaledDelta;
            step(Math.Clamp(elapsed / seconds, 0, 1));
            yield return Wait.Frame;
        }
    }

    static float Lerp(float from, float to, float progress) => from + (to - from) * progress;
}
