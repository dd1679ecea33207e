using Games;

namespace Fishing;

/// <summary>Layout of the fishing phase: the clock, the booster buttons and the booster shop.</summary>
static class FishingPanel
{
    public static UIFishing Build(SceneObject panels, SceneObject popups)
    {
        var panel = panels.UiFill("Fishing");
        panel.ActiveSelf = false;
        var clock = panel.Ui("Clock", 0, 712, 230, 108).Picture("art/ui/button-cream");
        clock.Ui("Icon", -55, 4, 66, 66).Picture("art/ui/icon-timer");
        var time = clock.Ui("Time", 36, 4, 120, 84).Text("", 72).Get<Label>();
        var power = AddBooster(panel, "Power", -422, "booster-power");
        var clockBooster = AddBooster(panel, "Time", 422, "booster-clock");
        var shop = BuildShop(popups);
        shop.uiFishing = panel.Add<UIFishing>(f =>
        {
            f.timerText = time;
            f.uiBuyBooster = shop;
            f.gift = FishingTable.Gift;
            (f.boosterPower, f.powerNum, f.plusPower) = power;
            (f.boosterTime, f.timeNum, f.plusTime) = clockBooster;
        });
        return shop.uiFishing;
    }

    static (Button, Label, Button) AddBooster(SceneObject panel, string name, float x, string icon)
    {
        var button = panel.Ui("Booster" + name, x, 712, 158, 158).Picture("art/ui/button-cream").Tappable();
        button.Ui("Picture", 0, 4, 118, 118).Picture("art/fishing/" + icon).Get<Image>().KeepProportions = true;
        var count = button.Ui("Count", 58, -56, 68, 68).Picture("art/ui/badge-dot");
        count.Get<Image>().TakesPointers = false;
        var number = count.UiFill("Value", new Border(8, 10, 8, 6)).Text("", 40, Color.White, outline: 5).Get<Label>();
        return (button.Get<Button>(), number, button.BuyArea().Get<Button>());
    }

    static UIBuyBooster BuildShop(SceneObject popups)
    {
        var shop = BoosterShop.Build(popups, "BuyBooster", "booster_fishing_power", "art/fishing/booster-power");
        return shop.Popup.Owner.Add(new UIBuyBooster
        {
            close = shop.Close,
            ticketBuy = shop.Pay,
            adsBuy = shop.Ad,
            popunPanel = shop.Popup,
            priceText = shop.Price,
            nameText = shop.Name,
            detailText = shop.Description,
            tickets = shop.Tickets,
            unCoinFx = shop.Payment,
            boostImg = shop.Icon,
            power = Sea.Sprite("booster-power"),
            time = Sea.Sprite("booster-clock"),
        });
    }
}
