namespace Games;

/// <summary>The parts of a popup that sells one booster for tickets or a video. Each game adds the behaviour.</summary>
public sealed record BoosterShop(
    PopupRoot Popup, Button Close, Button Ad, Button Pay, Label Price, Image Icon, Label Name, Label Description, CountingText Tickets,
    UnCoinFx Payment)
{
    /// <summary>Builds the popup.</summary>
    /// <param name="nameKey">The text key of the booster's name; with "_text" appended, of its description.</param>
    public static BoosterShop Build(SceneObject popups, string popupName, string nameKey, string iconPath)
    {
        var popup = popups.Ui(popupName);
        popup.ActiveSelf = false;
        var window = popup.Window("booster_buy", 880, 1160, static () => { }, "popup-2", "ribbon-tangerine");
        var (icon, name, description) = window.BoosterCard(200, iconPath);
        name.SetTextByKey(nameKey);
        description.SetTextByKey(nameKey + "_text");
        var ad = window.ClickButton("BuyAd", 0, -240, 560, 150, "leaf", "free", "icon-video");
        var (pay, price) = window.TicketButton(0, -415, 560);
        var tickets = popup.BalancePill("Tickets", 328, "icon-ticket");
        var payment = popup.AddUnCoinFx(("art/ui/icon-ticket", tickets.Get("Icon")));
        return new(popup.Growing(), window.CloseButton(), ad, pay, price, icon, name, description, tickets.ValueOf(), payment);
    }
}
