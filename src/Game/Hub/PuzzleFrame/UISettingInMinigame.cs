using System.Globalization;
using duzero.sdk;

namespace PimbrelMain;

/// <summary>The settings popup over a puzzle: switches, a button back to the level and one home. The level isn't paused.</summary>
public sealed class UISettingInMinigame : UISetting
{
    public required Button continueBtn, closeBtn, homeBtn;

    public void OnContinueClick()
    {
        SoundManager.Instance.PlaySFX("Click");
        Owner.ActiveSelf = false;
    }

    public void OnCloseClick() => OnContinueClick();

    public void OnHomeClick()
    {
        SoundManager.Instance.StopSFX();
        SoundManager.Instance.StopMusic();
        SoundManager.Instance.PlaySFX("Click");
        // Some puzzles move the camera.
        if (Camera.Main is { } camera) camera.Owner.Position = Vector2.Zero;
        Pimbrel.GameManager.Instance?.exit();
        // The puzzles are games 4 and up, at entries 2 and up of the games tab.
        var game = (MinigamesUI.Instance?.currentIndex ?? 0) + 2;
        FIRhelper.logEvent(string.Create(CultureInfo.InvariantCulture, $"back_home_ingame_minigame{game}"));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        continueBtn.Clicked = OnContinueClick;
        closeBtn.Clicked = OnCloseClick;
        homeBtn.Clicked = OnHomeClick;
    }
}
