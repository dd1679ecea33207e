using Games;
using Hub;

namespace Fishing;

/// <summary>Overlays of the fishing game: the tap area, the panel of each phase, the top bar and the popups.</summary>
static class FishingLayout
{
    const int TapOrder = 1, PanelOrder = 2, EndOrder = 4, BarOrder = 5, PopupOrder = 7, FlyOrder = 9;

    public static UIController Add(SceneObject root)
    {
        var taps = root.Layer("Taps", TapOrder).TapArea("TapSurface", ScreenPieces.FullWindow);
        taps.Add<TouchDetect>();
        // Taps count only once the start panel is waiting for them.
        taps.ActiveSelf = false;
        root.Add(new AutoPause { IsPlaying = static () => GameManager.Instance is { IsPlaying: true } });
        // The audio ad is placed below the game's name and the left booster, since a chapter's goal may be in the top bar.
        root.AddAudioSlot(-440, 520);

        var popups = root.Layer("Popups", PopupOrder);
        var bar = root.Layer("TopBar", BarOrder);
        var hammers = bar.BalancePill("Hammers", 66, "icon-hammer");
        var tickets = bar.BalancePill("Tickets", 328, "icon-ticket");
        var pause = bar.PauseButton();
        // Added to the root, since the bar is hidden while the chapter's prize is shown.
        root.Add(new BackKey { pause = pause });
        AddGoal(bar);

        var panels = root.Layer("Panels", PanelOrder);
        var coins = root.Layer("FlyingHammers", FlyOrder).AddCoinFx(("art/ui/icon-hammer", hammers.Get("Icon")));
        var tutorial = TutorialPanel.Build(popups);

        var start = StartPanel.Build(panels, taps, tutorial);
        NoAdsPanel.Build<UINoADS>(popups, start.Owner);
        var fishing = FishingPanel.Build(panels, popups);
        var end = EndPanel.Build(root.Layer("End", EndOrder), coins);
        var newItem = BuildNewItemPanel(popups);
        return root.Add(new UIController
        {
            setting = pause,
            textheart = hammers.ValueOf(),
            textTicket = tickets.ValueOf(),
            uiStart = start,
            uiFishing = fishing,
            uiSlash = BuildSlashPanel(panels, bar, end, newItem),
            uiSetting = PausePanel.Build<UISetting>(popups),
        });
    }

    static void AddGoal(SceneObject bar)
    {
        var sign = bar.Ui("Goal", 200, -74, 260, 96, anchor: new Vector2(0.5f, 1)).Picture("art/ui/panel-plum");
        KeepShape(sign.Ui("Gift", -70, 0, 80, 84).Picture("art/fishing/gift"));
        sign.Ui("Brings", 0, 0, 44, 44).Picture("art/ui/icon-play");
        var prize = KeepShape(sign.Ui("Prize", 70, 0, 84, 84).Picture("art/ui/icon-gift"));
        bar.Add(new GoalSign { sign = sign, prize = prize });

        static Image KeepShape(SceneObject owner)
        {
            var image = owner.Get<Image>();
            image.KeepProportions = true;
            return image;
        }
    }

    static UISlash BuildSlashPanel(SceneObject panels, SceneObject bar, UIEnd end, UINewItemPopup newItem)
    {
        var panel = panels.UiFill("Slashing");
        panel.ActiveSelf = false;
        var score = panel.Ui("Score", 0, 840, 700, 150).Text("0", 120, Color.White, outline: 14).Get<Label>();
        var hint = panel.UiFill("Hint");
        hint.Ui("Words", 0, 250, 900, 120).TextByKey("fishing_slice_hint", 72, Color.White, outline: 10);
        var hand = hint.Ui("Hand", -300, -40, 180, 196).Figure("art/ui/hand");
        hand.AnchorXTo(300, 0.7f).Ease(Ease.InOutQuad).Loops(-1, LoopKind.Yoyo);
        return panel.Add(new UISlash { scoreText = score, tutorial = hint, topSetting = bar, uiEnd = end, uiNewItem = newItem });
    }

    static UINewItemPopup BuildNewItemPanel(SceneObject popups)
    {
        var window = NewItemWindow.Build(popups);
        return window.Popup.Owner.Add(new UINewItemPopup
        {
            popup = window.Popup,
            closeButton = window.Close,
            Icon = window.Icon,
            glowObj = window.Glow,
        });
    }
}
