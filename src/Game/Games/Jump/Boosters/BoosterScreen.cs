namespace PimbrelJump;

/// <summary>The booster buttons of the run and the purchase that each leads to when its stock is empty.</summary>
static class BoosterScreen
{
    const float Size = 160;

    static readonly BoosterSO prices = new()
    {
        boosterPrices = [new(BoosterType.ROCKET, 2), new(BoosterType.SHIEID, 1)],
    };

    public static void Build(SceneObject buttons, SceneObject popups)
    {
        Add(buttons, popups, BoosterType.ROCKET, -444, "rocket");
        Add(buttons, popups, BoosterType.SHIEID, 444, "shield");
    }

    static void Add(SceneObject buttons, SceneObject popups, BoosterType type, float x, string name)
    {
        var button = buttons.Ui("Booster-" + name, x, -600, Size, Size).Picture("art/jump/booster-" + name);
        var count = button.Ui("Count", 58, -56, 68, 68).Picture("art/ui/badge-dot");
        count.UiFill("Value", new Border(8, 10, 8, 6)).Text("", 40, Color.White, outline: 5);
        var buy = button.TapArea("Buy");
        buy.Ui("Plus", 58, -56, 76, 76).Picture("art/ui/round-leaf").Icon("art/ui/icon-plus", 44, 0, 3);
        var stock = button.Add<BoosterBtn>(b => (b.boosterType, b.count, b.buy) = (type, count, buy));
        var shop = BuildShop(popups, type, name, stock);
        buy.Tappable(() => shop.ActiveSelf = true);
    }

    static SceneObject BuildShop(SceneObject popups, BoosterType type, string name, BoosterBtn stock)
    {
        var popup = popups.Ui("Buy-" + name);
        popup.ActiveSelf = false;
        var window = popup.Window("booster_buy", 880, 1160, static () => { }, "popup-2", "ribbon-tangerine");
        window.Rays(0, 200, 600);
        var picture = window.Ui("Picture", 0, 200, 300, 300).Picture("art/jump/booster-" + name);
        window.Ui("Name", 0, 0, 700, 90).Words("booster_" + name, 64);
        window.Ui("Words", 0, -85, 720, 80).Words($"booster_{name}_text", 42, bold: false);

        var ad = window.ClickButton("BuyAd", 0, -220, 560, 160, "leaf", "free", "icon-video");
        var pay = window.Ui("BuyTickets", 0, -410, 560, 160).Picture("art/ui/button-tangerine").Tappable();
        pay.Ui("Icon", -70, 5, 120, 120).Picture("art/ui/icon-ticket");
        var price = pay.Ui("Price", 60, 4, 130, 100).Text("", 68, Color.White, outline: 9).Get<Label>()!;
        var tickets = popup.BalancePill("Tickets", 328, "icon-ticket");

        popup.Add<BuyBooster>(b =>
        {
            (b.boosterType, b.boosterSO, b.boosterBtn, b.popup) = (type, prices, stock, popup.Get<PopupEntrance>()!);
            (b.exitButton, b.buyCoin, b.buyAD) = (window.CloseButton(), pay.Get<Button>()!, ad);
            (b.price, b.coinCount, b.boosterImg) = (price, tickets.ValueOf(), picture);
            b.unCoinFx = popup.AddUnCoinFx(("art/ui/icon-ticket", tickets.Find("Icon")!));
        });
        return popup;
    }
}
