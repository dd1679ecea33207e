namespace Startup;

/// <summary>Layout of the rating: the hero, a row of stars and a button.</summary>
static class RateLayout
{
    public const string Template = "Popup/PopupRate";

    const float StarSize = 136, StarStep = 142;

    public static void Build(SceneObject popup)
    {
        var window = popup.Window("rate_title", 900, 1130, close: () => { }, "popup-3", "ribbon-grape");
        window.Ui("Glow", 0, 225, 620, 620).Picture("art/ui/fx-glow");
        window.Ui("Hero", 0, 225, 350, 366).Figure("art/hero/hero", "happy");
        window.Ui("Words", 0, -60, 700, 130).TextByKey("rate_text", 42, wrap: true, bold: false);

        var buttons = new Button[5];
        var lit = new SceneObject[5];
        for (var i = 0; i < buttons.Length; i++)
        {
            var star = window.Ui($"Star{i + 1}", (i - 2) * StarStep, -215, StarSize, StarSize).Picture("art/ui/icon-star-empty").Tappable();
            buttons[i] = star.Get<Button>();
            lit[i] = star.UiFill("Lit").Picture("art/ui/icon-star");
            lit[i].ActiveSelf = false;
        }

        var rate = window.TextButton("Rate", 0, -405, 440, 156, "leaf", "rate_button").Tappable();

        popup.Add(new PopupRateCtl
        {
            stars = lit,
            star1 = buttons[0],
            star2 = buttons[1],
            star3 = buttons[2],
            star4 = buttons[3],
            star5 = buttons[4],
            Rate = rate.Get<Button>(),
            Close = window.CloseButton(),
        });
    }
}
