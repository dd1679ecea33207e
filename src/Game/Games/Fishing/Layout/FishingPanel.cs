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
        var (powerButton, powerCount, buyPower) = AddBooster(panel, "Power", -422, "booster-power");
        var (timeButton, timeCount, buyTime) = AddBooster(panel, "Time", 422, "booster-clock");
        return panel.Add(new UIFishing
        {
            timerText = time,
            boosterPower = powerButton,
            powerNum = powerCount,
            plusPower = buyPower,
            boosterTime = timeButton,
            timeNum = timeCount,
            plusTime = buyTime,
            uiBuyBooster = BuildShop(popups),
            gift = FishingTable.Gift,
        });
    }

    static (Button Button, Label Count, Button Buy) AddBooster(SceneObject panel, string name, float x, string icon)
    {
        var button = panel.Ui("Booster" + name, x, 712, 158, 158).Picture("art/ui/button-cream").Tappable();
        button.Ui("Picture", 0, 4, 118, 118).Picture("art/fishing/" + icon).Get<Image>().KeepProportions = true;
        var count = button.Ui("Count", 58, -56, 68, 68).Picture("art/ui/badge-dot");
        count.Get<Image>().TakesPointers = false;
        var number = count.UiFill("Value", new Border(8, 10, 8, 6)).Text("", 40, Color.White, outline: 5).Get<Label>();
        var buy = button.BuyArea().Get<Button>();
        return (button.Get<Button>(), number, buy);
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
