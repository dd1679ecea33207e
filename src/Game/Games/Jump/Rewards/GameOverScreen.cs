namespace PimbrelJump;

/// <summary>The end of a run: what it earned between the balances above and the buttons below.</summary>
static class GameOverScreen
{
    public static void Build(SceneObject layer, GameManager game)
    {
        var popup = game.gameOverPopUp = layer.Ui("GameOver");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_reward", 900, 1090);
        popup.AddEndScreenAds(window);
        window.Rays(0, 110, 700);
        var line = window.Ui("Line", 0, 375, 740, 90).Words("games_score_x", 52, values: 0);
        var prizes = window.Ui("Prizes", 0, 110, 700, 330).Row(40);
        var hammer = Prize(prizes, "Hammer", "icon-hammer");
        var ticket = Prize(prizes, "Ticket", "icon-ticket");
        var loser = window.Ui("Loser", 0, 110, 400, 418).Figure("art/hero/hero", "sad");

        var ad = window.ClickButton("ClaimDouble", 0, -200, 640, 170, "leaf", "jump_claim_double", "icon-video");
        var claim = window.ClickButton("Claim", 0, -400, 460, 150, "lemon", "claim").IsWayOut();
        var thanks = window.WordsOnly("NoThanks", -400, "no_thanks").IsWayOut();
        var home = window.ClickButton("GoHome", 0, -300, 520, 170, "lemon", "continue").IsWayOut();
        var hammers = popup.BalancePill("Hammers", 66, "icon-hammer");
        var tickets = popup.BalancePill("Tickets", 328, "icon-ticket");

        game.panelGameOverBonus = popup.Add<PanelGameOver>(p =>
        {
            (p.BonusRewards, p.gameOver) = (Assets.Sprite("art/ui/ribbon-tangerine"), Assets.Sprite("art/ui/ribbon-grape"));
            (p.header, p.bonusRewardsText) = (window.Find("Ribbon")!.Get<Image>()!, window.Find("Ribbon/Title")!.Get<Label>()!);
            (p.lossText, p.pimbrelLoss) = (line.Get<Label>()!, loser);
            (p.hammer, p._bonusHander, p.ticket, p._bonusTicket) = (hammer, hammer.AmountOf(), ticket, ticket.AmountOf());
            (p.claimBtn, p.adsBtn, p.thankBtn, p.homeBtn) = (claim, ad, thanks, home);
            p.adsBtnText = ad.TextOf();
            (p.hammerHolder, p.hammerHoldertext, p.ticketHolder, p.tickettext) = (hammers, hammers.ValueOf(), tickets, tickets.ValueOf());
            p.flyFX = popup.AddCoinFx(("art/ui/icon-hammer", hammers.Find("Icon")!), ("art/ui/icon-ticket", tickets.Find("Icon")!));
        });
    }

    static SceneObject Prize(SceneObject row, string name, string icon)
    {
        var slot = row.Ui(name, width: 270, height: 310).Picture("art/ui/slot-normal");
        slot.Ui("Icon", 0, 40, 190, 190).Picture("art/ui/" + icon);
        slot.Ui("Amount", 0, -100, 220, 84).Text("", 68, Color.White, outline: 9);
        return slot;
    }
}
