using duzero.sdk;

namespace Startup;

/// <summary>Widgets for the developer's other games, on any screen. Each is visible only while there is something to show.</summary>
public static class OtherGamesLayout
{
    const float IconSize = 164, Gap = 34;

    /// <summary>Adds a button with the animated icon of one game. When it is shown again after a while, it promotes another one.</summary>
    public static void PromotedGame(this SceneObject parent)
    {
        var button = parent.UiFill("Button");
        parent.Add(new WrapperBtOtherGame { gameOther = button.AddPromoGame(button) });
    }

    /// <summary>Adds a panel with a row of games.</summary>
    public static void OtherGames(this SceneObject parent, int count)
    {
        var panel = parent.UiFill("Panel").Picture("art/ui/panel-cream");
        panel.Ui("Title", 0, 92, 700, 56).TextByKey("more_games", 42);
        var games = panel.Ui("Games", 0, -36, count * (IconSize + Gap), IconSize).Row(Gap);
        var item = games.Ui("Game", width: IconSize, height: IconSize);
        var frame = item.Ui("Frame");
        var first = item.AddPromoGame(frame.UiFill("Picture"));
        parent.Add(new ListOtherGame { obList = panel, obPref = first, numOfItem = count });
    }

    static PromoGame AddPromoGame(this SceneObject item, SceneObject icon)
    {
        var image = icon.GetOrAdd<Image>();
        item.OnTap(null);
        return item.Add(new PromoGame { uiBt = item.Get<Button>(), uiImg = image, spDefault = Assets.Sprite("art/ui/slot-normal") });
    }
}
