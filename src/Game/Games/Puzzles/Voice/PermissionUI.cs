namespace Fazzle;

/// <summary>Says why a game can't hear the player: no microphone, a refused one or a silent one.</summary>
public sealed class PermissionUI : Component
{
    public Label reason = null!;
    public Button tryAgain = null!, tapInstead = null!;
    public VoiceGameModeUI1 uiSelect = null!;

    public void Show(string reasonKey)
    {
        reason.SetTextByKey(reasonKey);
        Owner.ActiveSelf = true;
    }

    protected override void OnStart() => (tryAgain.Clicked, tapInstead.Clicked) = (uiSelect.OnVoiceClicked, uiSelect.OnTapClicked);
}
