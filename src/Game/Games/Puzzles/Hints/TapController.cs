namespace Fazzle;

/// <summary>Holds a level back until the first tap, on the first visit only.</summary>
public sealed class TapController : Component
{
    public Button btn = null!;

    string Key => "CheckTutorial" + Owner.Parent?.Parent?.Name;

    public void TapToPlay()
    {
        Prefs.SetInt(Key, 1);
        EnablePlay();
    }

    public void EnablePlay()
    {
        Owner.ActiveSelf = false;
        Owner.GetAbove<AbsMiniGame>()?.Begin();
    }

    protected override void OnStart()
    {
        btn.Clicked = TapToPlay;
        if (Prefs.GetInt(Key) == 1) EnablePlay();
    }
}
