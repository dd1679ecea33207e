using Hub;

namespace PimbrelMain;

/// <summary>Layout of the balances at the top of the hub.</summary>
static class TopBarLayout
{
    public static HearTicker Build(SceneObject canvas)
    {
        var bar = canvas.UiFill("TopBar");
        var (hammers, hammerIcon) = Counter(bar, "Hammers", "icon-hammer", 40);
        var (tickets, _) = Counter(bar, "Tickets", "icon-ticket", 302);
        var (stars, _) = Counter(bar, "Stars", "icon-star", 564);
        return bar.Add(new HearTicker { Heart = hammers, Ticket = tickets, Star = stars, heardTransform = hammerIcon });
    }

    static (Label Number, SceneObject Icon) Counter(SceneObject bar, string name, string icon, float left)
    {
        var counter = bar.UiAt(name, left, 24, 230, 100);
        counter.Ui("Pill", 11, 0, 200, 72).Picture("art/ui/counter");
        var number = counter.Ui("Value", 42, 0, 114, 60).Text("", 44, Palette.Cream);
        return (number.Get<Label>(), counter.Ui("Icon", -65, 0, 100, 100).Picture("art/ui/" + icon));
    }
}
