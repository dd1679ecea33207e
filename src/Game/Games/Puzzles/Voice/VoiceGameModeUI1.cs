namespace Fazzle;

/// <summary>Asks before a voice game whether to play it by voice or by taps.</summary>
public sealed class VoiceGameModeUI1 : Component
{
    public required VoiceGame game;
    public required Button voiceModeButton, tapModeButton;
    public required PermissionUI permissionUI;

    /// <summary>Asks for quiet while the room is measured.</summary>
    public required SceneObject listening;

    public void Choose(VoiceGameMode1 mode)
    {
        if (mode == VoiceGameMode1.Voice) CheckPer();
        else game.SetUpGamePlay(mode);
    }

    public void OnVoiceClicked() => Choose(VoiceGameMode1.Voice);
    public void OnTapClicked() => Choose(VoiceGameMode1.Tap);

    /// <summary>Tells the player why they can't be heard, and offers to play by taps instead.</summary>
    public void Refuse(string reasonKey)
    {
        Close();
        permissionUI.Show(reasonKey);
    }

    public void ShowListening(bool isShown) => listening.ActiveSelf = isShown;

    public void Close()
    {
        ShowListening(false);
        Owner.ActiveSelf = false;
        permissionUI.Owner.ActiveSelf = false;
    }

    protected override void OnStart()
    {
        voiceModeButton.Clicked = OnVoiceClicked;
        tapModeButton.Clicked = OnTapClicked;
    }

    /// <summary>Starts voice mode if the microphone can be opened. The system may ask the player for permission first, or refuse.</summary>
    void CheckPer()
    {
        if (Microphone.Devices.Count == 0) Refuse("voice_none");
        else if (!Microphone.Start()) Refuse("voice_refused");
        else game.SetUpGamePlay(VoiceGameMode1.Voice);
    }
}
