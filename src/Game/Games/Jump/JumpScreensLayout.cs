using Games;
using Hub;

namespace PimbrelJump;

/// <summary>Overlays of the jump game: start screen, buttons, popups and warning arrows.</summary>
public static class JumpScreensLayout
{
    const int TapOrder = 1, RunOrder = 2, StartOrder = 3, BalanceOrder = 4, EndOrder = 5, PopupOrder = 7;

    /// <summary>Adds all screens below the game's root, and sets the references of the game manager and canvas manager to them.</summary>
    public static void Add(SceneObject game)
    {
        var run = game.FindBelow<GameManager>(withInactive: true)!;
        var canvases = game.FindBelow<CanvasManager>(withInactive: true)!;

        game.Layer("Taps", TapOrder).TapArea("TapSurface", ScreenPieces.FullWindow).Add<EventTriggerExample>();
        var popups = game.Layer("Popups", PopupOrder);
        var buttons = game.Layer("RunButtons", RunOrder);
        canvases.JumpWarningGUI = AddArrows(buttons);
        run.hopHint = buttons.Ui("HopHint", 0, 160, 900, 130).TextByKey("jump_hint", 76, Color.White, outline: 10);
        run.hopHint.ActiveSelf = false;
        BoosterLayout.Build(buttons, popups);
        StartLayout.Build(game.Layer("StartLayer", StartOrder), buttons, run);
        NoAdsPanel.Build<UINoAds>(popups, run.startBtn.Owner, static offer => offer.popup.Open());
        run.canvasTicket = AddBalances(game.Layer("Balances", BalanceOrder));
        AddPauseButton(game.Layer("TopBar", BalanceOrder), PauseLayout.Build<UISetting>(popups).Owner);
        game.Add(new AutoPause { IsPlaying = () => run.IsPlaying, Paused = run.AwaitHop });
        game.AddAudioSlot();
        canvases.tutorial = TutorialLayout.Build;
        canvases.CanvasChallenge = ChallengeLayout.Build(popups);

        run.CanvasUIPopup = game.Layer("EndOfRun", EndOrder);
        run.CanvasUIPopup.ActiveSelf = false;
        ReviveLayout.Build(run.CanvasUIPopup, run);
        GameOverLayout.Build(run.CanvasUIPopup, run);
        SkinLayouts.Build(run.CanvasUIPopup, run);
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
        button.Clicked += () => pause.ActiveSelf |= !GameManager.Instance!.gameOver;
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
