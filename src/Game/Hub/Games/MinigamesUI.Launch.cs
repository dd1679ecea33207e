using System.Globalization;
using duzero.sdk;
using Pimbrel;
using PimbrelMain;

public sealed partial class MinigamesUI
{
    public static string TemplateOf(int entry) => GameTable.AtEntry(entry).Template;

    /// <summary>Starts a game from this tab; further taps are ignored while it is loading.</summary>
    public void OnClickPlayGame(int index, bool isLoading)
    {
        SoundManager.Instance.PlaySFX("Click");
        if (!checkClickOne) return;
        checkClickOne = false;
        SelectGame(index);
        PlayMiniGame(isLoading);
    }

    /// <summary>Creates the selected game, at once or after the loading overlay.</summary>
    public void PlayMiniGame(bool isLoading)
    {
        PimbrelMain.UIManager.Instance!.checkCam = true;
        if (isLoading) ShowLoading(true);
        else PlayGame();
    }

    /// <summary>Starts a game from anywhere in the hub.</summary>
    public void PlayGame(int index)
    {
        SoundManager.Instance.PlaySFX("Click");
        SelectGame(index);
        PimbrelMain.UIManager.Instance!.checkCam = true;
        ShowLoading(false);
    }

    void ShowLoading(bool canCreateGame)
    {
        Templates.Preload(TemplateOf(currentIndex));
        PimbrelMain.UIManager.Instance!.loading.showLoading(canCreateGame, 2, 2);
    }

    /// <summary>Creates the selected game; also called by the loading overlay.</summary>
    public void PlayGame()
    {
        checkClickOne = true;
        HubAds.PreloadGameGifts();
        if (DataBuildManager.Instance is { } goals) goals.Is = true;
        HomeUI.Instance!.StartGame(TemplateOf(currentIndex));
    }

    /// <summary>Takes the player back from a game to this tab.</summary>
    public void BackMinigames()
    {
        var hub = PimbrelMain.UIManager.Instance!;
        var home = HomeUI.Instance!;
        home.LeaveGame();
        hub.ShowMinigameInGame(true);
        home.Owner.ActiveSelf = false;
        HearTicker.Instance.OrNull()?.ChangeValue();
        home.OnObjectDestroyed?.Invoke();
        Owner.ActiveSelf = true;
        isPlayTime = false;
    }

    void SelectGame(int index)
    {
        currentIndex = index;
        NameMiniGame = string.Create(CultureInfo.InvariantCulture, $"minigame_In_ListMINIGAME_{index}");
        FIRhelper.logEvent(NameMiniGame);
    }
}
