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

    public override void OnScreenDestroyed()
    {
        Tweens.Kill(this);
        callback = null;
    }

    void ShowPoints(int score)
    {
        points.SetValue(score);
        if (!IsNewBest)
        {
            title.SetTextByKey("merge_continue");
            best.SetTextByKey("games_best_x", DataManager.HighScoreClassicMode);
            return;
        }
        title.SetTextByKey("games_new_best");
        best.SetTextByKey("merge_endless");
        hero.Play("happy", loop: true);
        confetti.Play();
    }

    void ShowGoals(AdventureMode level)
    {
        var requirements = level.levelData?.missionRequires ?? [];
        var targetScore = level.levelData?.scoreRemaining ?? 0;
        // The title says "Almost!" unless it is changed.
        if (!WasClose(level, requirements, targetScore)) title.SetTextByKey(TitleKeyOf(level));
        score.ActiveSelf = level.hasScoreCount;
        scoreText.Text = UILevelModeScreen.FormatScore(level.score, targetScore);
        goalDisplay.SetActive(false);
        foreach (var goal in requirements) goalDisplay.Owner.Clone(goals).Get<UIRequireDisplay>().SetInfo(goal);
    }

    static bool WasClose(AdventureMode level, MissionRequire[] requirements, int targetScore)
    {
        const int maxMissing = 2;
        const float minScoreFraction = 0.8f;
        var missing = requirements.Sum(static goal => Math.Max(0, goal.requireAmount));
        return missing <= maxMissing && (!level.hasScoreCount || level.score >= minScoreFraction * targetScore);
    }

    /// <summary>Returns the text key of the reason why the level was lost.</summary>
    static string TitleKeyOf(AdventureMode level)
    {
        if (level.hitGameoverLine) return "merge_continue";
        return level.timeLimit && level.levelTimer <= 0 ? "merge_time_up" : "jump_revive";
    }
}
