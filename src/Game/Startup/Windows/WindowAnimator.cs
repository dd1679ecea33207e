using System.Collections;

/// <summary>
/// Animates a window each time it is enabled: it grows along a curve, or a mask reveals it while it bounces. This runs
/// in real time, so that windows also open while the game is paused. Nothing in the game uses this.
/// </summary>
public sealed partial class WindowAnimator : Component
{
    const float GrowTime = 0.35f, MinScale = 0.01f;

    // Set by the window, which grows if it has no mask
    public Curve windowsOpenCurve = new((0, 0), (0.65f, 1.25f), (1, 1));
    public Image? blurBorder;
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

    protected override void OnDisable()
    {
        if (blurBorder != null) blurBorder.IsOn = false;
    }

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
        myTrans.AnchoredPosition = transformStartingPos = position;
        return previous;
    }

    public IEnumerator AnimateOpen() => mask != null && maskChild != null && contents != null ? Uncover(mask, maskChild, contents) : Grow();

    IEnumerator Grow()
    {
        if (openDelay > 0)
        {
            Owner.LocalScale = new Vector2(MinScale);
            yield return Wait.Realtime(openDelay);
        }
        yield return Over(GrowTime, progress => Owner.LocalScale = new Vector2(0.75f + 0.25f * windowsOpenCurve.At(progress)));
    }

    /// <summary>Fades in the border.</summary>
    public IEnumerator blurBackground()
    {
        blurBorder!.IsOn = true;
        float blur = 0, timer = 0;
        while (blur < 1)
        {
            timer += 2 * Time.UnscaledDelta;
            blurBorder.Tint = blurBorder.Tint.WithAlpha(blur);
            blur += (1 - blur) * Math.Min(timer, 1);
            yield return Wait.Frame;
        }
    }

    /// <summary>Calls a step each frame with the fraction of the time that has passed, ending with 1.</summary>
    static IEnumerator Over(float seconds, Action<float> step)
    {
        for (var elapsed = 0f; elapsed <= seconds;)
        {
            elapsed += Time.UnscaledDelta;
            step(Math.Clamp(elapsed / seconds, 0, 1));
            yield return Wait.Frame;
        }
    }
}
