namespace Fazzle;

/// <summary>Tells the player why the game can't hear them: there is no microphone, it can't be used, or it is silent.</summary>
public sealed class PermissionUI : Component
{
    public required Label reason;
    public required Button tryAgain, tapInstead;

    /// <summary>The dialog that offers the same choice before the game.</summary>
    VoiceGameModeUI1 uiSelect => Owner.FindAbove<VoiceGame>()!.modeUI;

    public void Show(string reasonKey)
    {
        reason.SetTextByKey(reasonKey);
        Owner.ActiveSelf = true;
    }

    protected override void OnStart()
    {
        tryAgain.Clicked = uiSelect.OnVoiceClicked;
        tapInstead.Clicked = uiSelect.OnTapClicked;
    }
}
