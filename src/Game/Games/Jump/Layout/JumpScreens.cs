using Games;
using Hub;

namespace PimbrelJump;

/// <summary>The overlays of the jump game: start screen, buttons, popups and warning arrows.</summary>
sealed record JumpScreens(
    SceneObject HopHint, UIStartGame Start, Label BestScore, SceneObject Crown, Canvas Balances, SceneObject EndOfRun, HeartAdsFill Revive,
    PanelGameOver GameOver, RewardSkin SkinOffer)
{
    const int TapOrder = 1, RunOrder = 2, StartOrder = 3, BalanceOrder = 4, EndOrder = 5, PopupOrder = 7;

    public static JumpScreens Build(SceneObject root)
    {
        var canvases = new SceneObject("Canvases", root);
        root.Layer("Taps", TapOrder).TapArea("TapSurface", ScreenPieces.FullWindow).Add<EventTriggerExample>();
        var popups = root.Layer("Popups", PopupOrder);
        var buttons = root.Layer("RunButtons", RunOrder);
        var arrows = AddArrows(buttons);
        var hopHint = buttons.Ui("HopHint", 0, 160, 900, 130).TextByKey("jump_hint", 76, Color.White, outline: 10);
        hopHint.ActiveSelf = false;

        BoosterLayout.Build(buttons, popups);
        var (start, bestScore, crown) = StartLayout.Build(root.Layer("StartLayer", StartOrder), buttons);
        NoAdsPanel.Build<UINoAds>(popups, start.Owner);
        var balances = AddBalances(root.Layer("Balances", BalanceOrder));
        AddPauseButton(root.Layer("TopBar", BalanceOrder), PausePanel.Build<UISetting>(popups).Owner);
        root.Add(new AutoPause
        {
            IsPlaying = static () => GameManager.Instance!.IsPlaying,
            Paused = static () => GameManager.Instance!.AwaitHop(),
        });
        root.AddAudioSlot();

        canvases.Add(new CanvasManager
        {
            JumpWarningGUI = arrows,
            CanvasChallenge = ChallengeLayout.Build(popups),
            tutorial = TutorialLayout.Build,
        });

        var endOfRun = root.Layer("EndOfRun", EndOrder);
        endOfRun.ActiveSelf = false;
        var revive = ReviveLayout.Build(endOfRun);
        var gameOver = GameOverLayout.Build(endOfRun);
        var skinOffer = SkinLayouts.Build(endOfRun);
        return new(hopHint, start, bestScore, crown, balances, endOfRun, revive, gameOver, skinOffer);
    }

    static Canvas AddBalances(SceneObject layer)
    {
        var hammers = layer.BalancePill("Hammers", 66, "icon-hammer");
        var tickets = layer.BalancePill("Tickets", 328, "icon-ticket");
        layer.Add(new HearTickerJump { Heart = hammers.ValueOf(), Ticket = tickets.ValueOf() });
        return layer.Get<Canvas>();
    }

    static void AddPauseButton(SceneObject layer, SceneObject pause)
    {
        var button = layer.PauseButton();
        button.Clicked += () =>
        {
            if (!GameManager.Instance!.gameOver) pause.ActiveSelf = true;
        };
        layer.Add(new BackKey { pause = button });
    }

    static JumpWarningGUI AddArrows(SceneObject layer)
    {
        var left = layer.Ui("ArrowL", -440, -137, 153, 135).Figure("art/jump/arrow-warning");
        var right = layer.Ui("ArrowR", 440, -137, 153, 135).Figure("art/jump/arrow-warning");
        right.Get<RigRenderer>().FlipX = true;
        return layer.Add(new JumpWarningGUI { ArrowL = left, ArrowR = right });
    }
}
