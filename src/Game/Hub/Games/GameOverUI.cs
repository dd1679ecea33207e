using Hub;
using PimbrelMain;

/// <summary>The result screen of a lost puzzle: the score, and buttons for home and another try.</summary>
public sealed class GameOverUI : BaseUI
{
    public required SceneObject HighScore, Score;

    /// <summary>Text shown instead of a score, for games that have none.</summary>
    public required SceneObject noScore;

    /// <summary>The player's progress, below that text, if the game counts it.</summary>
    public required Label progress;

    /// <summary>Played on a new high score.</summary>
    public required Particles[] confetti;

    public required Label newHighScoretxt, highScoretxt, scoretxt;
    public required RigRenderer hero;
    public required Button replayBtn, HomeBtn;

    public void SetScore(int curScore, int curHighScore)
    {
        HighScore.ActiveSelf = false;
        Score.ActiveSelf = true;
        scoretxt.SetValue(curScore);
        highScoretxt.SetTextByKey("games_best_x", curHighScore);
        hero.Play("sad", loop: true);
    }

    public void SetNewHighScore(int newHighScore)
    {
        Score.ActiveSelf = false;
        HighScore.ActiveSelf = true;
        newHighScoretxt.SetValue(newHighScore);
        scoretxt.SetValue("");
        hero.Play("happy", loop: true);
    }

    /// <summary>Clears the score, because the next puzzle may have none.</summary>
    internal void ClearScore()
    {
        Score.ActiveSelf = false;
        HighScore.ActiveSelf = false;
        hero.Play("sad", loop: true);
    }

    public void BackHome()
    {
        SoundManager.Instance.PlaySFX("Click");
        Owner.ActiveSelf = false;
        Pimbrel.GameManager.Instance?.exit();
    }

    public void Replay()
    {
        SoundManager.Instance.PlaySFX("Click");
        if (Scenes.Find<IPuzzleGame>() is { } game)
        {
            if (game.HasAdBeforeReplay) AdsHelperWrapper.ShowFull("Win_Mini_Game" + game.GetLevelID(), 0, game.PlayAgain, -1);
            else game.PlayAgain();
        }
        Owner.ActiveSelf = false;
        HubAds.PreloadEndScreens();
    }

    protected override void OnStart()
    {
        HomeBtn.Clicked = BackHome;
        replayBtn.Clicked = Replay;
    }

    protected override void OnEnable()
    {
        SoundManager.Instance.PlaySFX("LevelFailed");
        noScore.ActiveSelf = !Score.ActiveSelf && !HighScore.ActiveSelf;
        if (HighScore.ActiveSelf)
        {
            foreach (var burst in confetti) burst.Play();
        }
        progress.Text = UIMinigameManager.Instance?.textScore.Text ?? "";
        progress.Owner.Parent!.ActiveSelf = progress.Text != "";
    }

    protected override void OnDisable()
    {
        ClearScore();
        if (UIMinigameManager.Instance is { } frame) frame.checkShowPopup = true;
    }
}
