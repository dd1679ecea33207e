// Popups that only inform (goals, notices, new objects and gifts), and the pause menu.
static partial class MergePopups
{
    static void Goals(SceneObject root, UIMissionContainer popup)
    {
        var card = popup.missionInfo = root.Ui("Card", 0, 120, 760, 470).Picture("art/ui/panel-cream", takesPointers: true);
        popup.level = card.Ui("Ribbon", 0, 0, 640, 170, anchor: new Vector2(0.5f, 1))
            .Picture("art/ui/ribbon-tangerine", takesPointers: true)
            .Ui("Title", 0, 15, 420, 90).Text("", 62, Color.White, outline: 8).Get<Label>();
        popup.requireInfoHolder = card.Ui("Goals", 0, -30, 700, 220).Row(10);
        (popup.score, popup.scoreText) = LevelModeLayout.Score(popup.requireInfoHolder, 1.9f, textWidth: 90);
        popup.requireDisplayPrefab = LevelModeLayout.Goal(popup.requireInfoHolder, 215, 200);
        popup.missionInfoFX = root.Ui("Sparks").Add(new Particles
        {
            Sprites = [Assets.Sprite("art/merge/burst-star"), Assets.Sprite("art/merge/burst-sparkle")],
            Burst = 18,
            StartSpeed = (200, 620),
            StartSize = (24, 60),
            Life = (0.4f, 0.8f),
            StartColor = (Palette.Lemon, Color.White),
            Drag = 2,
            Spin = (-200, 200),
        });
    }

    static void Notice(SceneObject root, UiNotifyPopup popup)
    {
        var panel = root.Ui("Panel", 0, 180, 860, 170).Picture("art/ui/counter");
        popup.notify = panel.Add<Group>();
        popup.mainPopUp = panel;
        popup.animType = AnimShowPopUp.ScalePunch;
        popup.text = panel.UiFill("Text", new Border(50, 20, 50, 20)).TextByKey("merge_nothing_small", 46, Color.White, wrap: true)
            .Get<Label>();
    }

    static void NewObject(SceneObject root, UIStartTutorial popup)
    {
        popup.level1 = root.Ui("Level1", 0, 330, 100, 100);
        popup.hand = popup.level1.Ui("Hand", 400, 0, 220, 240).Figure("art/ui/hand", "Click2");
        popup.card = root.Ui("News");
        var window = popup.card.Window("merge_new_thing", 860, 900, static () => { }, "popup-3", "ribbon-grape").DelayTaps();
        window.Rays(0, 170, 540);
        popup.picture = window.Ui("Picture", 0, 170, 280, 280).Picture("art/merge/box").Get<Image>();
        popup.picture.KeepProportions = true;
        popup.text = window.Ui("Message", 0, -90, 700, 170).Text("", 46, wrap: true).Get<Label>();
        popup.okButton = window.ClickButton("Ok", 0, -285, 380, 150, "lemon", "ok");
        popup.closeButton = window.CloseButton();
        popup.card.Growing();
    }

    static void Gifts(SceneObject root, PopupReceiveGift popup)
    {
        var window = root.Window("merge_received", 900, 780, null, "popup-3", "ribbon-grape");
        window.Rays(0, 70, 600);
        var content = window.UiFill("General");
        var holder = content.Ui("Rewards", 0, 80, 780, 240).Row(20);
        var entry = holder.AddResUI("Entry", size: 220);
        var claim = content.ClickButton("Claim", 0, -240, 460, 160, "lemon", "claim").UseForBackKey();
        popup.visualShowGifts = [content.Add(new VisualShowGiftGeneral { resUI = entry, holder = holder, btnClose = claim })];
    }

    static void ChapterPrize(SceneObject root, ChapterPrizePopup popup)
    {
        popup.pausesGame = true;
        var window = NewItemWindow.Build(root);
        window.Popup.Owner.ActiveSelf = true;
        popup.closeButton = window.Close;
        popup.Icon = window.Icon;
        popup.glowObj = window.Glow;
    }

    static void Pause(SceneObject root, UISettingPopup popup)
    {
        var window = root.Window("jump_pause", 860, 1220, static () => { }, "popup-2", "ribbon-grape");
        popup.switches = SoundSwitches.Build(window, 315);
        popup.continueButton = window.ClickButton("Continue", 0, 90, 520, 150, "leaf", "continue", "icon-play");
        popup.restartButton = window.ClickButton("Restart", 0, -85, 520, 150, "tangerine", "merge_restart", "icon-replay");
        popup.endlessButton = window.ClickButton("Endless", 0, -260, 520, 150, "grape", "merge_endless");
        popup.levelsButton = window.ClickButton("Levels", 0, -260, 520, 150, "grape", "merge_levels", "icon-back");
        popup.homeButton = window.ClickButton("Home", 0, -435, 520, 150, "sky", "jump_home", "icon-home");
        popup.closeButton = window.CloseButton();
        root.Growing();
    }
}
