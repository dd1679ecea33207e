namespace Fazzle;

/// <summary>A hand that shows again and again how to play, until the player does; it is back at each new try until the level is won.</summary>
public sealed class TutControl : Component
{
    public RigRenderer handAnim = null!;

    /// <summary>Shows the hand on every visit.</summary>
    public bool isOff;

    /// <summary>Leaves the hand in sight while the player tries.</summary>
    public bool stays;

    /// <summary>Taps as fast as it can.</summary>
    public bool isQuick;

    /// <summary>Stays down for long.</summary>
    public bool isHeld;

    /// <summary>Where it drags something, if it does.</summary>
    public Vector2? dragTo;
    public string levelKey = "";

    Sequence? gesture;

    string Key => "tutorial_" + levelKey;

    public void OnTouch()
    {
        TouchController.OnPointerDownHandle -= OnTouch;
        handAnim.Owner.ActiveSelf = false;
    }

    /// <summary>For a player who tried, but hasn't understood yet.</summary>
    public void ShowAgain()
    {
        handAnim.Owner.ActiveSelf = true;
        Begin();
    }

    /// <summary>The player knows the game now.</summary>
    public void Retire()
    {
        if (!isOff) Prefs.SetInt(Key, 0);
    }

    protected override void OnStart()
    {
        if (isOff || Prefs.GetInt(Key, 1) == 1) Begin();
        else handAnim.Owner.ActiveSelf = false;
    }

    /// <summary>Shows so many presses, lifted only for a moment between them; the last one is held.</summary>
    public void Show(int presses)
    {
        const float press = 0.75f, hold = 2.1f;
        Tweens.Kill(this);
        gesture = new Sequence(this).Gap(0.8f).Call(() => handAnim.Play("Release_tut")).Gap(1 / 3f);
        for (; presses > 1; presses--) gesture.Call(() => handAnim.Play("Click_tut")).Gap(press);
        gesture.Call(() => handAnim.Play("Click_tut")).Gap(0.5f).Call(() => handAnim.Play("Hold_tut")).Gap(isHeld ? hold : 0).Loops(-1).Unscaled().Id(this);
    }

    protected override void OnDestroy() => TouchController.OnPointerDownHandle -= OnTouch;

    void Begin()
    {
        // The gesture moves it in the next frame at the earliest; it is seen in this one.
        handAnim.Play(isQuick || dragTo != null ? "Click_tut" : "Hold_tut");
        if (gesture != null) gesture.Restart();
        else if (dragTo is { } to) Drag(to);
        else if (isQuick) TapFast();
        else Show(1);
        TouchController.OnPointerDownHandle -= OnTouch;
        if (!stays) TouchController.OnPointerDownHandle += OnTouch;
    }

    void TapFast()
    {
        const float down = 0.24f, up = 0.16f;
        gesture = new Sequence(this).Call(() => handAnim.Play("Click_tut")).Gap(down).Call(() => handAnim.Play("Release_tut")).Gap(up).Loops(-1).Unscaled().Id(this);
    }

    /// <summary>It is down all the way, and lifted only at the end.</summary>
    void Drag(Vector2 to)
    {
        const float press = 0.4f, way = 1.1f, lifted = 0.5f;
        gesture = new Sequence(this).Call(() => handAnim.Play("Click_tut")).Gap(press).Call(() => handAnim.Play("Hold_tut"))
            .Append(Owner.AnchorTo(to, way).Ease(Ease.InOutSine)).Call(() => handAnim.Play("Release_tut")).Gap(lifted).Loops(-1).Unscaled().Id(this);
    }
}
