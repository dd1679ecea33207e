using duzero.sdk;

/// <summary>Offers more time when the clock has run out. Answers 1 for a ticket, 2 for an ad, 0 for no.</summary>
public class UIBuyMorePopup : PopupUI
{
    const string Placement = "revive";
    const int Price = 1;

    public Button buyCoin = null!, buyAD = null!, cancel = null!;
    public Label textCoin = null!, ticketTimeText = null!, adsTimeText = null!;

    Action<int>? callBack;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        buyCoin.Clicked += BuyClicked;
        buyAD.Clicked += AdClicked;
        cancel.Clicked += Cancel;
    }

    /// <summary>There is one type of this offer.</summary>
    public void Setup(int type, Action<int> cb)
    {
        callBack = cb;
        var times = ConfigManager.Instance!.BonusTimeSystem;
        ticketTimeText.Say("merge_seconds_x", times.ticketTimeRevive);
        adsTimeText.Say("merge_seconds_x", times.adTimeRevive);
        buyCoin.Interactable = TicketPrice.Show(textCoin, Price);
    }

    void BuyClicked()
    {
        if (callBack == null || DataManager.Ticket < Price) return;
        DataManager.Instance!.AddTicket(-Price, "buy_time", 0);
        Answer(1);
        Hide();
    }

    void AdClicked() => AdsHelperWrapper.ShowGift(Placement, state =>
    {
        if (state != AD_State.AD_REWARD_OK || callBack == null) return;
        LogEventHub.LogAdsReward(LogAds.level_second_chance, "ingame", DataManager.Level, null);
        Answer(2);
        Hide();
    });

    void Cancel() => Leave(() => Answer(0));

    void Answer(int answer)
    {
        var asked = callBack;
        callBack = null;
        asked?.Invoke(answer);
    }
}
