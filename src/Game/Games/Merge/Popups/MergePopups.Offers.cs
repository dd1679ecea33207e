// Popups that offer a continue, extra time or boosters.
static partial class MergePopups
{
    static void Continue(SceneObject root, UIContinue popup)
    {
        const float ringSize = 400;
        var window = root.Window("merge_continue", 880, 1060, static () => { }, "popup-4").DelayTaps();
        window.Ui("Track", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Color.Hex("#F0D9B0"));
        popup.fillBar = window.Ui("Ring", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Palette.Strawberry).Get<Image>();
        popup.fillBar.Fill = FillMode.Clockwise;
        window.Ui("Fruit", 0, 190, 250, 250).Picture("art/merge/fruit-size6").Get<Image>().KeepProportions = true;
        popup.countDownText = window.Ui("Number", 140, 60, 128, 128).Picture("art/ui/round-strawberry")
            .UiFill("Value", new Border(10, 18, 10, 6)).Text("", 66, Color.White, outline: 8).Get<Label>();
        window.Ui("Message", 0, -68, 720, 110).TextByKey("merge_continue_text", 42, wrap: true, bold: false);
        popup.continueButton = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        (popup.ticketButton, popup.ticketText) = window.TicketButton(0, -385, 560);
        popup.closeButton = window.CloseButton();
    }

    static void MoreTime(SceneObject root, UIBuyMorePopup popup)
    {
        var window = root.Window("merge_time_up", 880, 860, static () => { }, "popup-4").DelayTaps();
        (popup.ticketTimeText, popup.adsTimeText, popup.buyCoin, popup.textCoin, popup.buyAD) = TimeOffers(window);
        popup.cancel = window.CloseButton();
        root.Growing();
    }

    static void BonusTime(SceneObject root, UIBonusTimePopup popup)
    {
        popup.pausesGame = true;
        var window = root.Window("merge_bonus_time", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine").DelayTaps();
        popup.levelText = window.Ui("Level", 0, 360, 600, 70).Text("", 50).Get<Label>();
        (popup.ticketTimeText, popup.adsTimeText, popup.ticketButton, popup.priceText, popup.adsButton) = TimeOffers(window);
        window.TextButton("NoThanks", -400, "no_thanks").Clicked = () => popup.closeButton.Clicked?.Invoke();
        popup.closeButton = window.CloseButton();
    }

    /// <summary>Adds two offers of extra time, one for a ticket and one for an ad. If only one is visible, it is centred.</summary>
    static (Label Ticket, Label Ad, Button Pay, Label Price, Button Watch) TimeOffers(SceneObject window)
    {
        const float buttonY = -250, buttonWidth = 340;
        var offers = window.UiFill("Offers").Row(60);
        var ticketLabel = TimeOffer(offers, "ForTicket");
        var adLabel = TimeOffer(offers, "ForAd");
        var (pay, price) = ticketLabel.Owner.Parent!.TicketButton(0, buttonY, buttonWidth);
        return (ticketLabel, adLabel, pay, price,
            adLabel.Owner.Parent!.ClickButton("Watch", 0, buttonY, buttonWidth, 150, "leaf", "free", "icon-video"));
    }

    static Label TimeOffer(SceneObject offers, string name)
    {
        var offer = offers.Ui(name, width: 340);
        offer.Ui("Slot", 0, 60, 340, 400).Picture("art/ui/slot-normal").Ui("Clock", 0, 50, 220, 220).Picture("art/ui/icon-timer");
        return offer.Ui("Seconds", 0, -65, 300, 90).Text("", 72, Color.White, outline: 10).Get<Label>();
    }

    static void BuyBooster(SceneObject root, UIBuyMoreBooster popup)
    {
        popup.pausesGame = true;
        var window = root.Window("booster_buy", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine");
        (popup.iconImg, popup.boosterNameText, popup.boosterDecsText) = window.BoosterCard(210, "art/merge/booster-bomb");
        popup.buyAD = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        (popup.buyCoin, popup.priceText) = window.TicketButton(0, -385, 560);
        popup.exitButton = window.CloseButton();
        root.Growing();
    }

    static void NewBooster(SceneObject root, UIUnlockBooster popup)
    {
        popup.pausesGame = true;
        var window = root.Window("merge_new_booster", 880, 980, null, "popup-3", "ribbon-grape").DelayTaps();
        (popup.iconImg, popup.nameText, popup.descText) = window.BoosterCard(210, "art/merge/booster-bomb");
        popup.uiUnlock = popup.iconImg.Owner;
        popup.claim = window.ClickButton("Claim", 0, -310, 460, 160, "lemon", "claim").UseForBackKey();
    }
}
