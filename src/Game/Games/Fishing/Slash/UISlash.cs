namespace Fishing;

/// <summary>The panel of the slashing phase: shows the score.</summary>
public sealed class UISlash : SceneSingleton<UISlash>
{
    const float HintSeconds = 3;

    public required Label scoreText;

    /// <summary>Shows how to swipe.</summary>
    public required SceneObject tutorial;

    /// <summary>The bar with the balances and the pause button.</summary>
    public required SceneObject topSetting;
    public required UIEnd uiEnd;
    public required UINewItemPopup uiNewItem;

    int missionScoreBefore;

    public int score { get; private set; }

    /// <summary>The best score before this round.</summary>
    public int bestBefore { get; private set; }

    public void Initialize()
    {
        score = 0;
        bestBefore = UIEnd.GetHighestScore();
        missionScoreBefore = DataMissionGet.GetScoreMissionCurrent(EMission.Game_Fishing_Score);
        scoreText.Text = "0";
        tutorial.ActiveSelf = true;
        Owner.ActiveSelf = true;
        uiNewItem.Owner.ActiveSelf = false;
        uiEnd.Owner.ActiveSelf = false;
        topSetting.ActiveSelf = false;
        After(HintSeconds, OffTutorial);
    }

    public void Clear()
    {
        Owner.ActiveSelf = false;
        uiNewItem.Owner.ActiveSelf = false;
        uiEnd.Owner.ActiveSelf = false;
        tutorial.ActiveSelf = false;
        topSetting.ActiveSelf = true;
    }

    public void OffTutorial() => tutorial.ActiveSelf = false;

    public void UpdateScore(int addNum)
    {
        score = Math.Max(0, score + addNum);
        // Stored at once, so that score and earnings survive if the game is killed.
        Prefs.Atomically(() =>
        {
            DataMissionGet.SetScoreMissionCurrent(EMission.Game_Fishing_Score, missionScoreBefore + score);
            UIEnd.SetHighestScore(Math.Max(bestBefore, score));
            global::PimbrelMain.UnclaimedRewards.Set(score / uiEnd.pointScale);
        });
        scoreText.SetValue(score);
        Tweens.Kill(scoreText.Owner);
        scoreText.Owner.LocalScale = Vector2.One;
        scoreText.Owner.PunchScale(0.18f, 0.3f, 2);
        GameManager.Instance!.countItem++;
    }

    public void EndGame()
    {
        GameManager.Instance!.tries.End(Myapi.LevelPassStatus.Win);
        uiEnd.Initialize(score);
        scoreText.Text = "";
    }
}
