using Hub;
using PimbrelMain;

/// <summary>The achievements popup, with rewards to claim.</summary>
public sealed class ArchievementPopup : Component
{
    /// <summary>Key of the hint for new players who haven't found these rewards themselves.</summary>
    public const string HintKey = "claim_archm_0";

    const string ClaimHintKey = "claim_archm_11";

    public required ArchievementSO dataMision;
    public required ScrollView contentPos;

    /// <summary>Sparkles for a claim.</summary>
    public required Particles vFx;
    public List<ArIndex> ArList = [];

    /// <summary>Whether the player closed the popup while a reward was flying, so that it closes afterwards.</summary>
    bool isCloseRequested;

    /// <summary>False after a claim, until all its stars or the first of its tickets have landed.</summary>
    public bool canHide { get; private set; } = true;

    /// <summary>The claim button on top, to which the guide points.</summary>
    public Button? clampStarBtn { get; private set; }

    public void Show()
    {
        clampStarBtn = null;
        canHide = true;
        isCloseRequested = false;

        foreach (var row in ArList) row.LoadData();
        foreach (var row in ArList)
        {
            row.Owner.ActiveSelf = row.IsOffered;
            if (!row.Owner.ActiveSelf || !row.IsCompleted()) continue;
            row.Owner.MoveToBack();
            clampStarBtn = row.ClaimStarBtn;
        }

        AchievementsLayout.FitTo(Owner.Get("Window"), ArList.Count(static row => row.Owner.ActiveSelf));
        Owner.OpenPopup();
        contentPos.ScrollPosition = new Vector2(0, 1);

        if (clampStarBtn == null) return;
        UITutorial.CompleteTutorial(HintKey);
        if (UITutorial.TutorialStep >= UITutorial.Chapter && !UITutorial.IsCompletedTutorial(ClaimHintKey))
            UITutorial.Instance?.GuideButtonClick(clampStarBtn, 0.5f, Color.White, ClaimHintKey);
    }

    public void Hide()
    {
        SoundManager.Instance.PlaySFX("Click");
        isCloseRequested = !canHide;
        if (!isCloseRequested) Close();
    }

    /// <summary>Returns the first row with something to claim.</summary>
    public ArIndex? GetCompleteMission() => ArList.Find(static row => row.IsCompleted() && row.IsOffered);

    /// <summary>Updates the stars and tickets in the top bar.</summary>
    public void SetStarText() => HearTicker.Instance?.ChangeValue();

    /// <summary>Emits sparkles at a position on the screen.</summary>
    public void PlayVfxUI(Vector2 position) => vFx.Emit(24, vFx.Owner.FromWorld(position));

    /// <summary>Takes the player to the game that an achievement is about.</summary>
    public void GoTo(EGameGet game)
    {
        MinigamesUI.GoTo(game);
        Close();
    }

    /// <summary>Flies an already banked reward to its balance.</summary>
    public void ShowReward(ResGet reward, SceneObject from)
    {
        PlayVfxUI(from.Position);
        if (HearTicker.Instance is not { } balances) return;
        canHide = false;
        balances.FlyReward(reward.Currency, reward.value, from, landed =>
        {
            canHide = reward.type == ERes.Ticket || landed == reward.value;
            if (canHide && isCloseRequested) Close();
        });
    }

    /// <summary>Stores the first target of each achievement that has none yet.</summary>
    public void SetFirstTargets()
    {
        foreach (var row in ArList) row.SetFirstTarget();
    }

    void Close()
    {
        SetStarText();
        HomeUI.Instance?.HandleAchievementNotify();
        Owner.ClosePopup(static () => HomeUI.Instance?.HandleTutorial());
    }
}
