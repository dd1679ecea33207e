namespace Fazzle;

/// <summary>A hand that shows again and again how to tap, until the player does; shown on one visit only.</summary>
public sealed class TutControl : Component
{
    public RigRenderer handAnim = null!;

    /// <summary>Shows the hand on every visit.</summary>
    public bool isOff;

    /// <summary>Leaves the hand in sight while the player tries.</summary>
    public bool stays;
    public string levelKey = "";

    int shown = 1;

    string Key => "tutorial_" + levelKey;

    public void OnTouch()
    {
        TouchController.OnPointerDownHandle -= OnTouch;
        handAnim.Owner.ActiveSelf = false;
    }

    protected override void OnStart()
    {
        if (!isOff)
        {
            if (Prefs.GetInt(Key, 1) == 0)
            {
                handAnim.Owner.ActiveSelf = false;
                return;
            }
            Prefs.SetInt(Key, 0);
        }
        Show(shown);
        if (!stays) TouchController.OnPointerDownHandle += OnTouch;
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
}
