using Merge;

// What is offered and explained when a level begins.
public sealed partial class AdventureMode
{
    /// <summary>The next step of the introduction. It waits while a popup pauses the game.</summary>
    Action? nextIntroStep;

    /// <summary>The card with the goals, which has to close if the player leaves the level.</summary>
    UIMissionContainer? goals;

    void RunIntroStep()
    {
        var next = nextIntroStep;
        nextIntroStep = null;
        next?.Invoke();
    }

    void ShowBonusTime()
    {
        var offer = ConfigManager.Instance!.BonusTimeSystem;
        var isOffered = offer.levelShow >= 1 && DataManager.Level >= offer.levelShow;
        var givesTime = offer.ticketTimeBonus >= 1 || offer.adTimeBonus >= 1;
        if (!timeLimit || !isOffered || !givesTime)
        {
            CheckAndUnlockBooster();
            return;
        }
        UIManager.Instance!.ShowPopup<UIBonusTimePopup>().Setup(seconds =>
        {
            if (!IsCurrent) return;
            if (seconds == 0) nextIntroStep = CheckAndUnlockBooster;
            else levelModeScreen.SetBonusTimeText(seconds, () => AddBonusTime(seconds));
        });
    }

    void AddBonusTime(float seconds)
    {
        levelTimer += seconds;
        orginalLevelTimer += seconds;
        levelModeScreen.UpdateTimeRemaining(levelTimer, orginalLevelTimer);
        nextIntroStep = CheckAndUnlockBooster;
    }

    void CheckAndUnlockBooster()
    {
        const int bombLevel = 2, evolutionLevel = 6;
        var level = GameManager.CurrentLevel;
        if (level == bombLevel) ShowUnlockBoosterPopup(EBoosterType.BOMB);
        else if (level == evolutionLevel) ShowUnlockBoosterPopup(EBoosterType.EVOLUTION);
        else if (UIStartTutorial.IsNeededIn(level)) UIManager.Instance!.ShowPopup<UIStartTutorial>();
    }

    void ShowUnlockBoosterPopup(EBoosterType boosterType)
    {
        var key = GetUnlockBoosterKey(boosterType);
        if (DataManager.CF_ModeNavigation != 0 || Prefs.GetBool(key)) return;
        CancelBooster();
        UIManager.Instance!.ShowPopup<UIUnlockBooster>(() =>
        {
            if (!IsCurrent) return;
            Prefs.SetBool(key, true);
            UITutorial.Instance?.TutorialBooster(boosterType);
        }).Setup(boosterType);
    }

    public static string GetUnlockBoosterKey(EBoosterType type) => BoosterStock.IntroductionKey(type);
}
