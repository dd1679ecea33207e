using duzero.sdk;

/// <summary>Offers extra time before a timed level begins. Answers with the seconds, 0 for none.</summary>
public class UIBonusTimePopup : PopupUI
{
    const string Placement = "use_bonus_time";
    const int Price = 1;

    public Button closeButton = null!, ticketButton = null!, adsButton = null!;
    public Label levelText = null!, priceText = null!, ticketTimeText = null!, adsTimeText = null!;

    float ticketTimeBonus, adsTimeBonus;
    Action<float>? callBack;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += Close;
        ticketButton.Clicked += Ticket;
        adsButton.Clicked += Ads;
    }

    public void Setup(Action<float> callBack)
    {
        this.callBack = callBack;
        var times = ConfigManager.Instance!.BonusTimeSystem;
        (ticketTimeBonus, adsTimeBonus) = (times.ticketTimeBonus, times.adTimeBonus);
        levelText.Say("merge_level_x", DataManager.Level);
        ticketTimeText.Say("merge_seconds_x", ticketTimeBonus);
        adsTimeText.Say("merge_seconds_x", adsTimeBonus);
        ticketButton.Interactable = TicketPrice.Show(priceText, Price);
    }

    void Ticket()
    {
        if (callBack == null || DataManager.Ticket < Price) return;
        DataManager.Instance!.AddTicket(-Price, "bonus_time", 0);
        Answer(ticketTimeBonus);
    }

    void Ads() => AdsHelperWrapper.ShowGift(Placement, state =>
    {
        if (state != AD_State.AD_REWARD_OK) return;
        LogEventHub.LogAdsReward(LogAds.use_bonus_time, "ingame", DataManager.Level, null);
        Answer(adsTimeBonus);
    });

    void Close() => Answer(0);

    void Answer(float seconds)
    {
        if (callBack is not { } asked) return;
        callBack = null;
        asked(seconds);
        Hide();
    }
}
