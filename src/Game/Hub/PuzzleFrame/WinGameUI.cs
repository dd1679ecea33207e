namespace PimbrelMain;

/// <summary>The end of a puzzle that was won: on to the next level, or home.</summary>
public sealed class WinGameUI : BaseUI
{
    public Button nextLevelBtn = null!, HomeBtn = null!;

    /// <summary>The wins in a row on the way to a medal, else from the second on.</summary>
    public SceneObject streak = null!;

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

    protected override void OnEnable()
    {
        SoundManager.Instance.PlaySFX("LevelComplete");
        var (wins, wanted) = Scenes.Find<IPuzzleGame>() is { } game ? (game.WinsInARow, game.WinsForMedal) : (0, 0);
        var isOnWay = wins > 0 && wins <= wanted;
        streak.ActiveSelf = wins > 1 || isOnWay;
        streak.Find("Number")!.Get<Label>()!.Text = isOnWay ? $"{wins}/{wanted}" : $"×{wins}";
        streak.Find("Medal")!.ActiveSelf = isOnWay;
        streak.LocalScale = Vector2.Zero;
        streak.ScaleTo(1, 0.4f).Delay(0.35f).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnDisable()
    {
        if (Frame is { } frame) frame.checkShowPopup = true;
    }
}
