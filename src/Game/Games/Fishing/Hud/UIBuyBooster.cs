using duzero.sdk;
using Hub;

namespace Fishing;

/// <summary>Sells boosters for tickets or an ad while the game is paused.</summary>
public sealed class UIBuyBooster : Component
{
    public required Button close, ticketBuy, adsBuy;
    public required Label priceText;

    /// <summary>Icon of the booster on sale.</summary>
    public required Image boostImg;

    public required Label nameText, detailText;
    public required Sprite power, time;
    public required PopupRoot popunPanel;

    /// <summary>Flies the paid tickets to the booster's icon.</summary>
    public required UnCoinFx unCoinFx;
    public required CountingText tickets;

    public int price = 1;

    /// <summary>The booster on sale.</summary>
    public BoosterType boosterType;

    /// <summary>Whether the paid tickets are still flying.</summary>
    public bool IsBuyBooster { get; private set; }

    static UIFishing uiFishing => UIController.Instance!.uiFishing;
    static GameManager Game => GameManager.Instance!;
    static global::PimbrelMain.Manager Wallet => global::PimbrelMain.Manager.Instance;

    protected override void OnCreate()
    {
        close.Clicked += OnCloseClick;
        ticketBuy.Clicked += OnTicketBuyClick;
        adsBuy.Clicked += OnAdsBuyClick;
    }

    public void Initialize(BoosterType type)
    {
        if (Owner.ActiveSelf) return;
        Game.PauseHandler();
        uiFishing.UnInteractableBtn();
        boosterType = type;
        IsBuyBooster = false;
        priceText.SetValue(price);
        boostImg.Sprite = type == BoosterType.FishingTime ? time : power;
        var key = type == BoosterType.FishingTime ? "booster_fishing_time" : "booster_fishing_power";
        nameText.SetTextByKey(key);
        detailText.SetTextByKey(key + "_text");
        tickets.Show(Wallet.GetTicket());
        popunPanel.Open();
        UpdateTicketButton();
    }

    public void OnTicketBuyClick()
    {
        if (IsBuyBooster || popunPanel.IsClosing || !Wallet.BuyBooster(Game.minigame, (int)boosterType, price)) return;
        IsBuyBooster = true;
        ShowGrant("buy_booster_by_coin_minigame3_");
        UIController.Instance!.Changetext();
        tickets.CountTo(Wallet.GetTicket());
        unCoinFx.PlayFx(() => IsBuyBooster = false, 0, ticketBuy.Owner, boostImg.Owner, boostImg.Owner, price);
        UpdateTicketButton();
    }

    public void OnAdsBuyClick()
    {
        if (popunPanel.IsClosing) return;
        RewardVideo.Watch("BuyBooster" + boosterType, this, () =>
        {
            Game.minigame.items[(int)boosterType].quantity++;
            Game.minigame.UserItemInMiniGame();
            ShowGrant("buy_booster_by_ads_minigame3_");
        });
    }

    public void OnCloseClick()
    {
        if (popunPanel.IsClosing) return;
        Game.UnPauseHandler();
        popunPanel.Close(uiFishing.InteractableBtn);
    }

    void ShowGrant(string eventName)
    {
        FIRhelper.logEvent(eventName + boosterType);
        boostImg.Owner.PunchScale(0.2f, 0.5f, 3).Unscaled();
        uiFishing.UpadteUI();
    }

    void UpdateTicketButton() => ticketBuy.Interactable = Wallet.GetTicket() >= price;
}
