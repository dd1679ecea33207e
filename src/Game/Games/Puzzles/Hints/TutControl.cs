namespace Fazzle;

/// <summary>
/// A hand that keeps showing how to play until the player touches the screen. It reappears in each attempt until a level is won.
/// </summary>
public sealed class TutControl : Component
{
    public required RigRenderer handAnim;

    /// <summary>Whether the hand appears on every visit, even after a win.</summary>
    public bool isOff;

    /// <summary>Whether the hand stays visible while the player tries.</summary>
    public bool staysVisible;

    /// <summary>Whether the hand shows fast, repeated taps.</summary>
    public bool isQuick;

    /// <summary>Whether the hand shows a long press.</summary>
    public bool isHeld;

    /// <summary>Where the hand drags to, if it shows a drag.</summary>
    public Vector2? dragTo;
    public string levelKey = "";

    Sequence? gesture;

    string Key => "tutorial_" + levelKey;

    public void OnTouch()
    {
        TouchController.OnPointerDownHandle -= OnTouch;
        handAnim.Owner.ActiveSelf = false;
    }

    /// <summary>Shows the hand again to a player who has tried but not understood yet.</summary>
    public void ShowAgain()
    {
        handAnim.Owner.ActiveSelf = true;
        Begin();
    }

    /// <summary>Records that the player has understood the game, so that the hand doesn't appear again.</summary>
    public void MarkLearned()
    {
        if (!isOff) Prefs.SetBool(Key, false);
    }

    protected override void OnStart()
    {
        if (isOff || Prefs.GetBool(Key, fallback: true)) Begin();
        else handAnim.Owner.ActiveSelf = false;
    }

    /// <summary>Shows a number of presses, lifting only briefly between them; the last one is held.</summary>
    public void Show(int presses)
    {
        const float pressTime = 0.75f, holdTime = 2.1f;
        Tweens.Kill(this);
        gesture = new Sequence(this).Gap(0.8f).Call(() => handAnim.Play("Release_tut")).Gap(1 / 3f);
        for (var press = 1; press < presses; press++) gesture.Call(() => handAnim.Play("Click_tut")).Gap(pressTime);
        gesture.Call(() => handAnim.Play("Click_tut")).Gap(0.5f)
            .Call(() => handAnim.Play("Hold_tut")).Gap(isHeld ? holdTime : 0)
            .Loops(-1).Unscaled().Id(this);
    }

    protected override void OnDestroy() => TouchController.OnPointerDownHandle -= OnTouch;

    void Begin()
    {
        // The gesture starts in the next frame at the earliest, but the hand is visible in this one.
        handAnim.Play(isQuick || dragTo != null ? "Click_tut" : "Hold_tut");
        if (gesture != null) gesture.Restart();
        else if (dragTo is { } to) Drag(to);
        else if (isQuick) TapFast();
        else Show(1);
        TouchController.OnPointerDownHandle -= OnTouch;
        if (!staysVisible) TouchController.OnPointerDownHandle += OnTouch;
    }

    void TapFast()
    {
        const float down = 0.24f, up = 0.16f;
        gesture = new Sequence(this)
            .Call(() => handAnim.Play("Click_tut")).Gap(down)
            .Call(() => handAnim.Play("Release_tut")).Gap(up)
            .Loops(-1).Unscaled().Id(this);
    }

    /// <summary>Shows a drag: the hand presses, moves while held down, and lifts at the end.</summary>
    void Drag(Vector2 to)
    {
        const float pressTime = 0.4f, moveTime = 1.1f, liftTime = 0.5f;
        gesture = new Sequence(this)
            .Call(() => handAnim.Play("Click_tut")).Gap(pressTime)
            .Call(() => handAnim.Play("Hold_tut")).Append(Owner.AnchorTo(to, moveTime).Ease(Ease.InOutSine))
            .Call(() => handAnim.Play("Release_tut")).Gap(liftTime)
            .Loops(-1).Unscaled().Id(this);
    }
}
