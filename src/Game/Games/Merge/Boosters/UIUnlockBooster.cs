using Merge;

/// <summary>Introduces a new booster with a free one.</summary>
public sealed class UIUnlockBooster : PopupUI
{
    public required Button claim;

    /// <summary>The booster's icon, which pulses once.</summary>
    public required SceneObject uiUnlock;
    public required Image iconImg;
    public required Label nameText, descText;
    public float scaleUpDuration = 1, scaleDownDuration = 1, targetScale = 1.1f;

    EBoosterType boosterType;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        claim.Clicked += OnClickClaimButton;
        new Sequence(uiUnlock)
            .Append(uiUnlock.ScaleTo(targetScale, scaleUpDuration))
            .Append(uiUnlock.ScaleTo(uiUnlock.LocalScale, scaleDownDuration))
            .Id(this);
    }

    public void Setup(EBoosterType boosterType)
    {
        this.boosterType = boosterType;
        BoosterTexts.Show(boosterType, iconImg, nameText, descText);
    }

    /// <summary>Saves the gift together with what the closing callback saves, so that it can't be claimed twice.</summary>
    public void OnClickClaimButton()
    {
        if (!isShowing) return;
        LogEventHub.LogSourceSink(LogEvent.claim_tutorial_booster, isClaim: true, BoosterStock.One(boosterType), null, -1);
        Prefs.Atomically(() =>
        {
            BoosterStock.Change(boosterType, 1, "");
            Observer.Notify(UIBoosterPanel.RefreshUseBoosterKey);
            Hide();
        });
    }
}
