using Games;

namespace Merge;

/// <summary>The layouts of the merge game's popups, each a template named after its class.</summary>
static class MergePopupLayouts
{
    const string Folder = "UI/Popups/";

    public static void Register()
    {
        Add<UIMissionContainer>(Goals);
        Add<UiNotifyPopup>(Notice);
        Add<UIStartTutorial>(NewObject);
        Add<PopupReceiveGift>(Gifts);
        Add<ChapterPrizePopup>(ChapterPrize);
        Add<UISettingPopup>(Pause);
        Add<WeeklyMissionPopup>(WeeklyMissionLayout.Build);
        Add<UIContinue>(Continue);
        Add<UIBuyMorePopup>(MoreTime);
        Add<UIBonusTimePopup>(BonusTime);
        Add<UIBuyMoreBooster>(BuyBooster);
        Add<UIUnlockBooster>(NewBooster);
    }

    static void Add<T>(Action<SceneObject, T> build) where T : PopupUI, new() =>
        Templates.Register(Folder + typeof(T).Name, root => root.FillParent().Add<T>(popup => build(root, popup)));

    // Popups that only inform (goals, notices, new objects and gifts), and the pause menu.

    static void Goals(SceneObject root, UIMissionContainer popup)
    {
        var card = root.Ui("Card", 0, 120, 760, 470).Picture("art/ui/panel-cream", takesPointers: true);
        popup.missionInfo = card;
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

    // Popups that offer a continue, extra time or boosters.

    static void Continue(SceneObject root, UIContinue popup)
    {
        const float ringSize = 400;
        var window = root.Window("merge_continue", 880, 1060, static () => { }, "popup-4").DelayTaps();
        window.Ui("Track", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Color.Hex("#F0D9B0"));
        popup.fillBar = window.Ui("Ring", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Palette.Strawberry).Get<Image>();
        popup.fillBar.Fill = FillMode.Clockwise;
        window.Ui("Fruit", 0, 190, 250, 250).Picture("art/merge/fruit-size6").Get<Image>().KeepProportions = true;
        popup.countDownText = window.Ui("Number", 140, 60, 128, 128).Picture("art/ui/round-strawberry")
            .UiFill("Value", new Border(10, 18, 10, 6)).Text("", 66, Color.White, outline: 8).Get<Label>();
        window.Ui("Message", 0, -68, 720, 110).TextByKey("merge_continue_text", 42, wrap: true, bold: false);
        popup.continueButton = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        (popup.ticketButton, popup.ticketText) = window.TicketButton(0, -385, 560);
        popup.closeButton = window.CloseButton();
    }

    static void MoreTime(SceneObject root, UIBuyMorePopup popup)
    {
        var window = root.Window("merge_time_up", 880, 860, static () => { }, "popup-4").DelayTaps();
        (popup.ticketTimeText, popup.adsTimeText, popup.buyCoin, popup.textCoin, popup.buyAD) = TimeOffers(window);
        popup.cancel = window.CloseButton();
        root.Growing();
    }

    static void BonusTime(SceneObject root, UIBonusTimePopup popup)
    {
        popup.pausesGame = true;
        var window = root.Window("merge_bonus_time", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine").DelayTaps();
        popup.levelText = window.Ui("Level", 0, 360, 600, 70).Text("", 50).Get<Label>();
        (popup.ticketTimeText, popup.adsTimeText, popup.ticketButton, popup.priceText, popup.adsButton) = TimeOffers(window);
        window.TextButton("NoThanks", -400, "no_thanks").Clicked = () => popup.closeButton.Clicked?.Invoke();
        popup.closeButton = window.CloseButton();
    }

    /// <summary>Adds two offers of extra time, one for a ticket and one for an ad. If only one is visible, it is centred.</summary>
    static (Label Ticket, Label Ad, Button Pay, Label Price, Button Watch) TimeOffers(SceneObject window)
    {
        const float buttonY = -250, buttonWidth = 340;
        var offers = window.UiFill("Offers").Row(60);
        var ticketLabel = TimeOffer(offers, "ForTicket");
        var adLabel = TimeOffer(offers, "ForAd");
        var (pay, price) = ticketLabel.Owner.Parent!.TicketButton(0, buttonY, buttonWidth);
        return (ticketLabel, adLabel, pay, price,
            adLabel.Owner.Parent!.ClickButton("Watch", 0, buttonY, buttonWidth, 150, "leaf", "free", "icon-video"));
    }

    static Label TimeOffer(SceneObject offers, string name)
    {
        var offer = offers.Ui(name, width: 340);
        offer.Ui("Slot", 0, 60, 340, 400).Picture("art/ui/slot-normal").Ui("Clock", 0, 50, 220, 220).Picture("art/ui/icon-timer");
        return offer.Ui("Seconds", 0, -65, 300, 90).Text("", 72, Color.White, outline: 10).Get<Label>();
    }

    static void BuyBooster(SceneObject root, UIBuyMoreBooster popup)
    {
        popup.pausesGame = true;
        var window = root.Window("booster_buy", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine");
        (popup.iconImg, popup.boosterNameText, popup.boosterDecsText) = window.BoosterCard(210, "art/merge/booster-bomb");
        popup.buyAD = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        (popup.buyCoin, popup.priceText) = window.TicketButton(0, -385, 560);
        popup.exitButton = window.CloseButton();
        root.Growing();
    }

    static void NewBooster(SceneObject root, UIUnlockBooster popup)
    {
        popup.pausesGame = true;
        var window = root.Window("merge_new_booster", 880, 980, null, "popup-3", "ribbon-grape").DelayTaps();
        (popup.iconImg, popup.nameText, popup.descText) = window.BoosterCard(210, "art/merge/booster-bomb");
        popup.uiUnlock = popup.iconImg.Owner;
        popup.claim = window.ClickButton("Claim", 0, -310, 460, 160, "lemon", "claim").UseForBackKey();
    }
}
