namespace Fishing;

/// <summary>Layout of the end of a round: the score, the hammers, and three ways on.</summary>
static class EndPanel
{
    public static UIEnd Build(SceneObject layer, CoinFx hammers)
    {
        var popup = layer.Ui("RoundEnd");
        popup.ActiveSelf = false;
        var window = popup.Window("fishing_end", 900, 1240, frame: "popup-1", ribbon: "ribbon-sky");
        var score = window.Ui("Score", 0, 410, 700, 170).Text("", 150, Palette.Plum).Get<Label>()!;
        var best = window.Ui("Best", 0, 305, 700, 60).Text("", 44, Palette.Faded).Get<Label>()!;

        window.Rays(0, 115, 460);
        window.Ui("Hammer", -70, 115, 220, 220).Picture("art/ui/icon-hammer");
        var count = window.Ui("Hammers", 110, 115, 240, 130).Text("x0", 110, Color.White, outline: 13).Get<Label>()!;
        var next = window.Ui("Next", 0, -30, 760, 64).Text("", 40, Palette.Faded, bold: false).Get<Label>()!;

        var again = window.ClickButton("Again", 0, -155, 620, 170, "lemon", "games_again", "icon-replay");
        var ad = window.ClickButton("ClaimDouble", 0, -325, 620, 150, "leaf", "claim_double", "icon-video");
        var claim = window.ClickButton("Claim", 0, -490, 460, 130, "sky", "claim", "icon-home").IsWayOut();

        var newBest = window.Ui("NewBest", 0, 300, 520, 110).Picture("art/ui/ribbon-tangerine");
        newBest.Get<Image>()!.BorderScale = 0.7f;
        newBest.Ui("Text", 0, 10, 340, 64).Words("games_new_best", 44, Color.White, outline: 7);
        return popup.Add<UIEnd>(e =>
        {
            (e.panelPopup, e.coinFx, e.newBest, e.feast) = (popup.Get<PopupEntrance>()!, hammers, newBest, popup.Feast());
            (e.curScoreText, e.highestScoreText, e.receiveHeartText, e.nextHammerText) = (score, best, count, next);
            e.title = window.Find("Ribbon/Title")!.Get<Label>()!;
            (e.claim, e.adsX2, e.again) = (claim, ad, again);
        });
    }
}
