namespace PimbrelMain;

// Marks and hints that show the player where to go next.
public sealed partial class HomeUI
{
    public SceneObject achievementNotifyObj = null!, chapterNotifyObj = null!, dailyNotifyObj = null!, timedNotifyObj = null!;

    /// <summary>The day for which the gift marks were last updated.</summary>
    DateTime lastNotifyDay;

    /// <summary>Points at the button that a new player should try next, if any.</summary>
    public void HandleTutorial()
    {
        if (Manager.Instance.Tutorial) return;
        // An open popup has its own button to tap. The hint appears when the popup closes, or when the player returns from a game.
        if (uIManager.IsCovered) return;
        if (UITutorial.TutorialStep == UITutorial.NotStarted) PointAt(btnPlay, "");
        else if (Manager.Instance.GetHeart() >= 2 && UITutorial.TutorialStep < UITutorial.Building)
        {
            UITutorial.TutorialStep = UITutorial.Chapter;
            PointAt(chapBtn, "");
        }
        else if (!UITutorial.IsCompletedTutorial(ArchievementPopup.HintKey) && uIManager.ArchievementPopup.GetCompleteMission().Exists())
            PointAt(ArchievementBtn, ArchievementPopup.HintKey);
        else if (!UITutorial.IsCompletedTutorial(Pimbrel.UIDaily.HintKey)) PointAt(dailyBtn, Pimbrel.UIDaily.HintKey);
        else if (!UITutorial.IsCompletedTutorial(UIManager.GamesHintKey) && uIManager.minigameUI.HasGames)
            PointAt(uIManager.minigameButton, UIManager.GamesHintKey);
    }

    public void HandleAchievementNotify()
    {
        var canClaim = uIManager.ArchievementPopup.GetCompleteMission().Exists();
        Prefs.SetInt("HaveMissionCompleted", canClaim ? 1 : 0);
        Show(achievementNotifyObj, canClaim);
    }

    /// <summary>Marks the chapter while something can be built, and once it is finished.</summary>
    public void HandleChapterNotify() =>
        Show(chapterNotifyObj, Pimbrel.BuildManager.Instance is { } builder && (builder.isNextChapter || builder.checkIfCanBuild()));

    /// <summary>Marks the gifts that can be claimed.</summary>
    public void HandleGiftNotify()
    {
        if (UIManager.Instance is not { } hub) return;
        lastNotifyDay = Time.LocalNow.Date;
        Show(dailyNotifyObj, hub.listenDaily.CanClaim);
        Show(timedNotifyObj, hub.listenRewardTime.CanClaim);
    }

    /// <summary>Called when a timed reward becomes ready: a bird drops a gift on its button, if the player can see it.</summary>
    public void OnTimedGiftReady()
    {
        if (IsLive && !uIManager.IsCovered) GiftStork.Send(Owner, timeRewardBtn.Owner);
    }

    // The program may be left open overnight.
    protected override void OnFrame()
    {
        if (Time.LocalNow.Date != lastNotifyDay) HandleGiftNotify();
    }

    static void PointAt(Button button, string key) => UITutorial.Instance?.GuideButtonClick(button, 1, Color.White, key);

    static void Show(SceneObject notice, bool isDue) => notice.ActiveSelf = isDue;
}
