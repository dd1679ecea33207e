namespace Fazzle;

/// <summary>Delays the start of a level until the first tap, on the first visit only.</summary>
public sealed class TapController : Component
{
    /// <summary>
    /// The button that receives the first tap. Without a button, the first touch starts the level and already counts as play.
    /// </summary>
    public Button? btn;

    string Key => "CheckTutorial" + Owner.Parent?.Parent?.Name;

    public void TapToPlay()
    {
        Prefs.SetBool(Key, true);
        EnablePlay();
    }

    public void EnablePlay()
    {
        Owner.ActiveSelf = false;
        Owner.FindAbove<AbsMiniGame>()?.Begin();
    }

    protected override void OnStart()
    {
        if (Prefs.GetBool(Key)) EnablePlay();
        else if (btn != null) btn.Clicked = TapToPlay;
        else TouchController.OnPointerDownHandle += TapToPlay;
    }

    protected override void OnDisable() => TouchController.OnPointerDownHandle -= TapToPlay;
}
