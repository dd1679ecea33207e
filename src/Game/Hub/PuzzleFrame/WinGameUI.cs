namespace PimbrelMain;

/// <summary>The end of a puzzle that was won: on to the next level, or home.</summary>
public sealed class WinGameUI : BaseUI
{
    public Button nextLevelBtn = null!, HomeBtn = null!;

    static UIMinigameManager? Frame => UIMinigameManager.Instance.OrNull();

    public void BackHome()
    {
        SoundManager.Instance.PlaySFX("Click");
        Owner.ActiveSelf = false;
        Pimbrel.GameManager.Instance?.exit();
    }

    public void NextLevel()
    {
        SoundManager.Instance.PlaySFX("Click");
        Frame?.ShowAdsNative();
        if (Scenes.Find<IPuzzleGame>() is not { } game) return;
        if (ConfigMiniGame.Instance?.ISShowNextLevel() == true) AdsHelperWrapper.ShowFull("Win_Mini_Game " + game.GetLevelID(), 0, game.NextLevel, -1);
        else game.NextLevel();
        Owner.ActiveSelf = false;
    }

    protected override void OnStart() => (nextLevelBtn.Clicked, HomeBtn.Clicked) = (NextLevel, BackHome);

    protected override void OnEnable() => SoundManager.Instance.PlaySFX("LevelComplete");

    protected override void OnDisable()
    {
        if (Frame is { } frame) frame.checkShowPopup = true;
    }
}
