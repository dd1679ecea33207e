using Games;

namespace PimbrelJump;

/// <summary>The booster buttons of the run, and the shop that each opens when its stock is empty.</summary>
static class BoosterLayout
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
        var buy = button.BuyArea();
        var stock = button.Add(new BoosterBtn { boosterType = type, count = count, buy = buy });
        var shop = BuildShop(popups, type, name, stock);
        // A purchase would interrupt a flight, and can't save a hero that was knocked off.
        buy.Get<Button>().Clicked += () =>
        {
            if (GameManager.Instance is { isBoost: false, gameOver: false }) shop.ActiveSelf = true;
        };
    }

    static SceneObject BuildShop(SceneObject popups, BoosterType type, string name, BoosterBtn stock)
    {
        var shop = BoosterShop.Build(popups, "Buy-" + name, "booster_" + name, "art/jump/booster-" + name);
        shop.Popup.Owner.Add(new BuyBooster
        {
            boosterType = type,
            boosterSO = prices,
            boosterBtn = stock,
            popup = shop.Popup,
            exitButton = shop.Close,
            buyCoin = shop.Pay,
            buyAD = shop.Ad,
            price = shop.Price,
            coinCount = shop.Tickets,
            boosterImg = shop.Icon.Owner,
            unCoinFx = shop.Payment,
        });
        return shop.Popup.Owner;
    }
}
