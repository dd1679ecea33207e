using duzero.sdk;
using Merge;

/// <summary>Sells one booster for a ticket or an ad, and uses it at once.</summary>
public sealed class UIBuyMoreBooster : PopupUI
{
    const string Placement = "Buy more", BalanceTopic = "resources_changed";
    const int Price = 1;

    public required Button exitButton, buyCoin, buyAD;
    public required Image iconImg;
    public required Label priceText, boosterNameText, boosterDecsText;

    EBoosterType boosterType;
    UIBoosterButton boosterButton = null!;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        exitButton.Clicked += Close;
        buyCoin.Clicked += BuyCoin;
        buyAD.Clicked += BuyAD;
    }

    public void Setup(EBoosterType boosterType, UIBoosterButton button)
    {
        this.boosterType = boosterType;
        boosterButton = button;
        BoosterTexts.Show(boosterType, iconImg, boosterNameText, boosterDecsText);
    }

    public override void Show(Action? onClose)
    {
        base.Show(onClose);
        Observer.AddObserver(BalanceTopic, ShowPrice);
        ShowPrice(null);
    }

    public override void Hide()
    {
        Observer.RemoveObserver(BalanceTopic, ShowPrice);
        base.Hide();
    }

    protected override void OnDestroy() => Observer.RemoveObserver(BalanceTopic, ShowPrice);

    void ShowPrice(object? data) => buyCoin.Interactable = TicketPrice.Show(priceText, Price);

    void BuyCoin()
    {
        if (!isShowing || DataManager.Ticket < Price) return;
        Prefs.Atomically(() =>
        {
            DataManager.Instance!.AddTicket(-Price, "", 0);
            BoosterStock.Change(boosterType, 1, "Buy by coin");
        });
        DataResource[] price = [new(new DataTypeResource(RES_type.TICKET), Price)];
        LogEventHub.LogSourceSink(LogEvent.level_action, isClaim: false, BoosterStock.One(boosterType), price, -1);
        Use();
    }

    void BuyAD() => AdsHelperWrapper.ShowGift(Placement, state =>
    {
        if (state != AD_State.AD_REWARD_OK) return;
        BoosterStock.Change(boosterType, 1, "Buy by AD");
        LogEventHub.LogAdsReward(LogAds.buy_booster, "ingame", DataManager.Level, BoosterStock.One(boosterType));
        // A player who closed the popup before the video opened gets the booster, but doesn't use it yet.
        if (isShowing) Use();
        else Observer.Notify(UIBoosterPanel.RefreshUseBoosterKey);
    });

    void Use()
    {
        // Hide first, as that resumes the game: a booster that asks for confirmation pauses it again.
        Hide();
        Observer.Notify(UIBoosterPanel.RefreshUseBoosterKey);
        boosterButton.UseBooster();
    }

    void Close() => HideAnimated();
}
