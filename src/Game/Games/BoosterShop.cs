/// <summary>The parts of a popup that sells one booster for tickets or a video; what they do is the game's own.</summary>
public sealed record BoosterShop(PopupEntrance Popup, Button Close, Button Ad, Button Pay, Label Price, Image Picture, Label Name, Label Words, CountingText Tickets, UnCoinFx Payment)
{
    /// <summary>The name is a text's key; with "_text" behind it it tells what the booster does.</summary>
    public static BoosterShop Build(SceneObject popups, string popupName, string nameKey, string picturePath)
    {
        var popup = popups.Ui(popupName);
        popup.ActiveSelf = false;
        var window = popup.Window("booster_buy", 880, 1160, static () => { }, "popup-2", "ribbon-tangerine");
        window.Rays(0, 200, 600);
        var picture = window.Ui("Picture", 0, 200, 300, 300).Picture(picturePath).Get<Image>()!;
        picture.KeepShape = true;
        var name = window.Ui("Name", 0, 0, 700, 90).Words(nameKey, 64).Get<Label>()!;
        var words = window.Ui("Words", 0, -88, 720, 104).Words(nameKey + "_text", 42, wrap: true, bold: false).Get<Label>()!;
        var ad = window.ClickButton("BuyAd", 0, -220, 560, 160, "leaf", "free", "icon-video");
        var pay = window.Ui("BuyTickets", 0, -410, 560, 160).Picture("art/ui/button-tangerine").Tappable();
        pay.Ui("Icon", -70, 5, 120, 120).Picture("art/ui/icon-ticket");
        var price = pay.Ui("Price", 60, 4, 130, 100).Text("", 68, Color.White, outline: 9).Get<Label>()!;
        var tickets = popup.BalancePill("Tickets", 328, "icon-ticket");
        var payment = popup.AddUnCoinFx(("art/ui/icon-ticket", tickets.Find("Icon")!));
        return new(popup.Get<PopupEntrance>()!, window.CloseButton(), ad, pay.Get<Button>()!, price, picture, name, words, tickets.ValueOf(), payment);
    }
}
