using Ads;
using Games;
using Hub;

namespace Merge;

/// <summary>Layouts of the win and lose screens.</summary>
static class EndLayouts
{
    public static void Register()
    {
        Templates.Register("UI/Screens/UIADWinScreen", Win);
        Templates.Register("UI/Screens/UIADLoseScreen", Lose);
    }

    static void Win(SceneObject root)
    {
        root.FillParent();
        var group = root.Add<Group>();
        var window = root.Window("merge_won", 900, 1080, null, "popup-1", "ribbon-tangerine").DelayTaps();
        root.AddEndScreenAds(window);
        window.Rays(0, 210, 760);
        window.Ui("Hero", -150, 215, 400, 418).Hero("happy");
        var fruit = window.Ui("Fruit", 190, 130, 250, 250).Add<Image>();
        var face = fruit.Owner.UiFill("Laugh").Add<Image>();

        var prize = window.Ui("Prize", 0, -95, 460, 160).Picture("art/ui/slot-normal");
        prize.Ui("Icon", -90, 6, 130, 130).Picture("art/ui/icon-hammer");
        var amount = prize.Ui("Amount", 85, 0, 190, 110).Text("", 86, Color.White, outline: 11).Get<Label>();

        var buttons = window.UiFill("Buttons");
        var claimDouble = buttons.ClickButton("ClaimDouble", 0, -262, 620, 150, "leaf", "claim_double", "icon-video");
        // The home button has no click sound of its own, as switching to the home tab plays one.
        var claim = buttons.HomeButton(-210, -418, 130, "Claim").Get<Button>().UseForBackKey();
        var next = buttons.ClickButton("Next", 110, -418, 400, 130, "tangerine", "continue");
        var hammers = root.BalancePill("Hammers", 66, "icon-hammer");

        var flight = prize.Ui("Flight", -90, 6, 100, 100);
        var flyingHammer = flight.Ui("Icon", 0, 0, 110, 110).Picture("art/ui/icon-hammer");
        flyingHammer.ActiveSelf = false;
        var confetti = root.Confetti();

        root.Add(new UIADWinScreen
        {
            canvasGroup = group,
            fruit = fruit,
            face = face,
            hammerAmountText = amount,
            buttonHolder = buttons,
            claimx2Button = claimDouble,
            claimButton = claim,
            nextButton = next,
            balance = hammers.ValueOf(),
            hammerTargetPos = hammers.Get("Icon"),
            hammerFlyFX = flight.Add(new ItemFlyUI { icon = flyingHammer.Get<Image>(), radius = 90 }),
            confetti = confetti,
        });
    }

    static void Lose(SceneObject root)
    {
        root.FillParent();
        var window = root.Window("merge_lost", 880, 1120, null, "popup-4").DelayTaps();
        // Only the window fades in here: the backdrop has a fade of its own, which
        // keeps the jar from flashing up after an offer to continue.
        var group = window.Add<Group>();
        root.AddEndScreenAds(window);

        window.Ui("Glow", 0, 250, 560, 560).Picture("art/ui/fx-glow");
        var hero = window.Ui("Hero", 0, 245, 350, 366).Hero("sad");
        var message = window.Ui("Message", 0, 10, 720, 100).TextByKey("merge_lost_text", 42, wrap: true, bold: false);
        var goals = window.Ui("Goals", 0, -140, 700, 170).Picture("art/ui/slot-normal").Row(6);
        var (score, scoreText) = LevelModeLayout.AddScore(goals, 1.4f);
        var goal = LevelModeLayout.AddGoal(goals, 160, 150);

        var result = window.Ui("Result", 0, -90, 700, 240);
        var points = result.Ui("Points", 0, 40, 600, 130).Text("", 116, Palette.Lemon, outline: 12);
        var best = result.Ui("Best", 0, -66, 600, 64).Text("", 46);

        var restart = window.ClickButton("Again", 110, -380, 500, 160, "leaf", "games_again", "icon-replay");
        var home = window.HomeButton(-265, -380, 160).Tappable().Get<Button>().UseForBackKey();
        var confetti = root.Confetti();

        root.Add(new UIADLoseScreen
        {
            canvasGroup = group,
            title = window.Title(),
            hero = hero.Get<RigRenderer>(),
            message = message,
            goals = goals,
            score = score,
            scoreText = scoreText,
            goalDisplay = goal,
            result = result,
            points = points.Get<Label>(),
            best = best.Get<Label>(),
            restartButton = restart,
            homeButton = home,
            confetti = confetti,
        });
    }
}
