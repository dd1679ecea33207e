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
    public string levelKey = "";

    int shown = 1;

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
        const float press = 0.75f;
        shown = presses;
        Tweens.Kill(this);
        var way = new Sequence(this).Gap(0.8f).Call(() => handAnim.Play("Release_tut")).Gap(1 / 3f);
        for (; presses > 1; presses--) way.Call(() => handAnim.Play("Click_tut")).Gap(press);
        way.Call(() => handAnim.Play("Click_tut")).Gap(0.5f).Call(() => handAnim.Play("Hold_tut")).Loops(-1).Unscaled().Id(this);
    }

    protected override void OnDestroy() => TouchController.OnPointerDownHandle -= OnTouch;

    void Begin()
    {
        if (isQuick) TapFast();
        else Show(shown);
        TouchController.OnPointerDownHandle -= OnTouch;
        if (!stays) TouchController.OnPointerDownHandle += OnTouch;
    }

    void TapFast()
    {
        const float down = 0.24f, up = 0.16f;
        new Sequence(this).Call(() => handAnim.Play("Click_tut")).Gap(down).Call(() => handAnim.Play("Release_tut")).Gap(up).Loops(-1).Unscaled().Id(this);
    }
}
