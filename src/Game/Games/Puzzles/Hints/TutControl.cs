namespace Fazzle;

/// <summary>A hand that shows again and again how to tap, until the player does; shown on one visit only.</summary>
public sealed class TutControl : Component
{
    public RigRenderer handAnim = null!;

    /// <summary>Shows the hand on every visit.</summary>
    public bool isOff;
    public string levelKey = "";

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
        new Sequence(this).Gap(0.8f).Call(() => handAnim.Play("Release_tut")).Gap(1 / 3f).Call(() => handAnim.Play("Click_tut")).Gap(0.5f)
            .Call(() => handAnim.Play("Hold_tut")).Loops(-1).Unscaled();
        TouchController.OnPointerDownHandle += OnTouch;
    }

    protected override void OnDestroy() => TouchController.OnPointerDownHandle -= OnTouch;
}
