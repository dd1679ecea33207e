using Merge;

/// <summary>
/// Button of one booster, with its stock or the level that unlocks it. While a booster is in use, every button cancels it.
/// </summary>
public sealed class UIBoosterButton : Component
{
    public required EBoosterType boosterType;
    public required EFeature feature;

    /// <summary>The stock badge.</summary>
    public required SceneObject holdAmount;

    /// <summary>The badge for getting more.</summary>
    public required SceneObject adIcon;

    /// <summary>The icon.</summary>
    public required SceneObject objActive;

    /// <summary>The cancel mark.</summary>
    public required SceneObject cancerIcon;

    /// <summary>The lock.</summary>
    public required SceneObject unlock;
    public required Label amountText, levelUnlockText;

    UIBoosterPanel boosterPanel = null!;
    Button button = null!;
    int amount;
    bool isUsingBooster, isAvailable;

    /// <summary>Whether the player has to pick a fruit for this booster.</summary>
    bool NeedsFruit => boosterType is EBoosterType.BOMB or EBoosterType.EVOLUTION or EBoosterType.DRAG;

    public void Initialize(UIBoosterPanel panel)
    {
        boosterPanel = panel;
        button = Get<Button>();
        button.Clicked += UseBooster;
        button.IgnoresDoubleClicks = true;
        SetActiveCancer(false);
    }

    public void UseBooster()
    {
        var level = GameManager.Instance?.currentMode as AdventureMode;
        // A confirmation opened just as the level is won would still be open in the next one.
        if (!isAvailable || GameManager.GameState != EGameState.RUNNING || level is { isFinished: true }) return;
        if (isUsingBooster)
        {
            Observer.Notify(UIBoosterPanel.CancelUseBoosterKey, boosterType);
            return;
        }
        if (amount < 1)
        {
            UIManager.Instance!.ShowPopup<UIBuyMoreBooster>().Setup(boosterType, this);
            return;
        }
        if (NeedsFruit && level != null && level.ListFruit.TrueForAll(static fruit => fruit.inIce))
        {
            Owner.ShakeHead();
            return;
        }
        boosterPanel.boosterBackGround.ActiveSelf = NeedsFruit;
        boosterPanel.UseBooster(boosterType, Charge);
        cancerIcon.ActiveSelf = false;
    }

    public void SetActiveCancer(bool status)
    {
        isUsingBooster = status;
        cancerIcon.ActiveSelf = status && isAvailable;
        Refresh();
    }

    public void Refresh()
    {
        amount = BoosterStock.GetAmount(boosterType);
        amountText.SetValue(amount);
        UpdateBoosterAvailability();
        holdAmount.ActiveSelf = isAvailable && amount > 0 && !isUsingBooster;
        adIcon.ActiveSelf = isAvailable && amount < 1 && !isUsingBooster;
    }

    void UpdateBoosterAvailability()
    {
        var level = ConfigManager.Instance!.GetFeatureLevelUnlock(feature);
        isAvailable = DataManager.Level >= level || DataManager.CF_ModeNavigation != 0;
        levelUnlockText.SetTextByKey("merge_unlock_x", level);
        button.Interactable = isAvailable;
        unlock.ActiveSelf = !isAvailable;
        objActive.ActiveSelf = isAvailable;
    }

    /// <summary>Takes one booster from the stock. A player who has used a booster no longer needs its introduction.</summary>
    void Charge()
    {
        Prefs.Atomically(() =>
        {
            BoosterStock.Change(boosterType, -1, "");
            Prefs.SetBool(BoosterStock.IntroductionKey(boosterType), true);
        });
        LogEventHub.LogLevelAction(BoosterStock.One(boosterType));
    }
}
