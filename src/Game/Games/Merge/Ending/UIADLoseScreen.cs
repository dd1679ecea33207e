using Merge;

/// <summary>Shown after a lost level or an endless game, with buttons to try again or go home.</summary>
public sealed class UIADLoseScreen : ScreenUI
{
    const string ReplayPlacement = "replayMerge";
    const float FadeTime = 0.5f;

    public required Button homeButton, restartButton;
    public required Group canvasGroup;

    /// <summary>The goals of the lost level, with the amounts still missing.</summary>
    public required SceneObject goals;

    /// <summary>The score of the lost level.</summary>
    public required SceneObject score;
    public required Label scoreText;
    public required UIRequireDisplay goalDisplay;

    /// <summary>The text after a lost level.</summary>
    public required SceneObject message;

    /// <summary>The result of an endless game, which replaces the text and the goals.</summary>
    public required SceneObject result;
    public required Label title, points, best;
    public required RigRenderer hero;
    public required Particles confetti;

    Action? callback;

    static bool IsNewBest => GameManager.Instance?.currentMode is ClassicMode endless && endless.score > endless.previousHighScore;

    public override void Initialize(UIManager uiManager)
    {
        base.Initialize(uiManager);
        homeButton.Clicked += GoHome;
        restartButton.Clicked += Restart;
    }

    public override void Active()
    {
        base.Active();
        AudioManager.Instance?.StopMusic("BGM");
        AudioManager.Instance?.PlayOneShot(IsNewBest ? "WinSound" : "level_lose");
    }

    /// <summary>Shows the result. The callback runs when the player tries again.</summary>
    public void SetUp(int score, Action? callback)
    {
        this.callback = callback;
        canvasGroup.Alpha = 0;
        Tweening.Value(0, 1, FadeTime, alpha => canvasGroup.Alpha = alpha, canvasGroup).Ease(Ease.Linear).Id(this);
        var mode = GameManager.Instance?.currentMode;
        var isEndless = mode is ClassicMode;
        result.ActiveSelf = isEndless;
        message.ActiveSelf = !isEndless;
        goals.ActiveSelf = !isEndless;
        if (isEndless) ShowPoints(score);
        else if (mode is AdventureMode level) ShowGoals(level);
    }

    void ShowPoints(int score)
    {
        points.SetValue(score);
        title.SetTextByKey(IsNewBest ? "games_new_best" : "merge_continue");
        if (IsNewBest) best.SetTextByKey("merge_endless");
        else best.SetTextByKey("games_best_x", DataManager.HighScoreClassicMode);
        if (!IsNewBest) return;
        hero.Play("happy", loop: true);
        confetti.Play();
    }

    /// <summary>Restarts without waiting for the ad.</summary>
    public void Restart()
    {
        if (!Owner.ActiveSelf) return;
        callback?.Invoke();
        Owner.ActiveSelf = false;
        AdsHelperWrapper.ShowFull(ReplayPlacement, 0, null, DataManager.Level);
        GameManager.Instance!.Restart();
    }

    public void GoHome() => GameManager.Instance!.GoHome();

    void ShowGoals(AdventureMode level)
    {
        const int maxMissing = 2;
        const float minScoreFraction = 0.8f;
        var requirements = level.levelData?.missionRequires ?? [];
        var wasClose = requirements.Sum(static goal => Math.Max(0, goal.requireAmount)) <= maxMissing
            && !(level.hasScoreCount && level.score < minScoreFraction * level.levelData!.scoreRemaining);
        if (!wasClose)
        {
            title.SetTextByKey(level.hitGameoverLine
                ? "merge_continue"
                : level.timeLimit && level.levelTimer <= 0 ? "merge_time_up" : "jump_revive");
        }
        score.ActiveSelf = level.hasScoreCount;
        scoreText.Text = UILevelModeScreen.FormatScore(level.score, level.levelData?.scoreRemaining ?? 0);
        goalDisplay.SetActive(false);
        foreach (var goal in requirements) goalDisplay.Owner.Clone(goals).Get<UIRequireDisplay>().SetInfo(goal);
    }

    public override void OnScreenDestroyed()
    {
        Tweens.Kill(this);
        callback = null;
    }
}
