using Games;

namespace Merge;

/// <summary>The layouts of the merge game's popups, each a template named after its class.</summary>
static class MergePopupLayouts
{
    const string Folder = "UI/Popups/";

    public static void Register()
    {
        Add(Goals);
        Add(Notice);
        Add(NewObject);
        Add(Gifts);
        Add(ChapterPrize);
        Add(Pause);
        Add(WeeklyMissionLayout.Build);
        Add(Continue);
        Add(MoreTime);
        Add(BonusTime);
        Add(BuyBooster);
        Add(NewBooster);
    }

    static void Add<T>(Func<SceneObject, T> build) where T : PopupUI =>
        Templates.Register(Folder + typeof(T).Name, root => root.Add(build(root.FillParent())));

    static UIMissionContainer Goals(SceneObject root)
    {
        var card = root.Ui("Card", 0, 120, 760, 470).Picture("art/ui/panel-cream", takesPointers: true);
        var ribbon = card.Ui("Ribbon", 0, 0, 640, 170, anchor: new Vector2(0.5f, 1))
            .Picture("art/ui/ribbon-tangerine", takesPointers: true);
        var title = ribbon.Ui("Title", 0, 15, 420, 90).Text("", 62, Color.White, outline: 8);
        var goals = card.Ui("Goals", 0, -30, 700, 220).Row(10);
        var (score, scoreText) = LevelModeLayout.AddScore(goals, 1.9f, textWidth: 90);
        var goal = LevelModeLayout.AddGoal(goals, 215, 200);
        var sparks = root.Ui("Sparks").Add(new Particles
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
        return new UIMissionContainer
        {
            missionInfo = card,
            level = title.Get<Label>(),
            requireInfoHolder = goals,
            score = score,
            scoreText = scoreText,
            requireDisplayPrefab = goal,
            missionInfoFX = sparks,
        };
    }

    static UiNotifyPopup Notice(SceneObject root)
    {
        var panel = root.Ui("Panel", 0, 180, 860, 170).Picture("art/ui/counter");
        var text = panel.UiFill("Text", new Border(50, 20, 50, 20))
            .TextByKey("merge_nothing_small", 46, Color.White, wrap: true);
        return new UiNotifyPopup
        {
            mainPopUp = panel,
            animType = AnimShowPopUp.ScalePunch,
            notify = panel.Add<Group>(),
            text = text.Get<Label>(),
        };
    }

    static UIStartTutorial NewObject(SceneObject root)
    {
        var hint = root.Ui("Level1", 0, 330, 100, 100);
        var hand = hint.Ui("Hand", 400, 0, 220, 240).Figure("art/ui/hand", "Click2");

        var card = root.Ui("News");
        var window = card.Window("merge_new_thing", 860, 900, static () => { }, "popup-3", "ribbon-grape").DelayTaps();
        card.Growing();
        window.Rays(0, 170, 540);
        var picture = window.Ui("Picture", 0, 170, 280, 280).Picture("art/merge/box").Get<Image>();
        picture.KeepProportions = true;
        return new UIStartTutorial
        {
            level1 = hint,
            hand = hand,
            card = card,
            picture = picture,
            text = window.Ui("Message", 0, -90, 700, 170).Text("", 46, wrap: true).Get<Label>(),
            okButton = window.ClickButton("Ok", 0, -285, 380, 150, "lemon", "ok"),
            closeButton = window.CloseButton(),
        };
    }

    static PopupReceiveGift Gifts(SceneObject root)
    {
        var window = root.Window("merge_received", 900, 780, null, "popup-3", "ribbon-grape");
        window.Rays(0, 70, 600);
        var content = window.UiFill("General");
        var holder = content.Ui("Rewards", 0, 80, 780, 240).Row(20);
        var rewards = content.Add(new VisualShowGiftGeneral
        {
            resUI = holder.AddResUI("Entry", size: 220),
            holder = holder,
            btnClose = content.ClickButton("Claim", 0, -240, 460, 160, "lemon", "claim").UseForBackKey(),
        });
        return new PopupReceiveGift { visualShowGifts = [rewards] };
    }

    static ChapterPrizePopup ChapterPrize(SceneObject root)
    {
        var window = NewItemWindow.Build(root);
        window.Popup.Owner.ActiveSelf = true;
        return new ChapterPrizePopup { pausesGame = true, closeButton = window.Close, Icon = window.Icon, glowObj = window.Glow };
    }

    static UISettingPopup Pause(SceneObject root)
    {
        var window = root.Window("jump_pause", 860, 1220, static () => { }, "popup-2", "ribbon-grape");
        root.Growing();
        return new UISettingPopup
        {
            switches = SoundSwitches.Build(window, 315),
            continueButton = window.ClickButton("Continue", 0, 90, 520, 150, "leaf", "continue", "icon-play"),
            restartButton = window.ClickButton("Restart", 0, -85, 520, 150, "tangerine", "merge_restart", "icon-replay"),
            endlessButton = window.ClickButton("Endless", 0, -260, 520, 150, "grape", "merge_endless"),
            levelsButton = window.ClickButton("Levels", 0, -260, 520, 150, "grape", "merge_levels", "icon-back"),
            homeButton = window.ClickButton("Home", 0, -435, 520, 150, "sky", "jump_home", "icon-home"),
            closeButton = window.CloseButton(),
        };
    }

    static UIContinue Continue(SceneObject root)
    {
        const float ringSize = 400;
        var window = root.Window("merge_continue", 880, 1060, static () => { }, "popup-4").DelayTaps();
        window.Ui("Track", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Color.Hex("#F0D9B0"));
        var ring = window.Ui("Ring", 0, 190, ringSize, ringSize).Picture("art/ui/fx-ring", Palette.Strawberry).Get<Image>();
        ring.Fill = FillMode.Clockwise;
        window.Ui("Fruit", 0, 190, 250, 250).Picture("art/merge/fruit-size6").Get<Image>().KeepProportions = true;
        var countdown = window.Ui("Number", 140, 60, 128, 128).Picture("art/ui/round-strawberry")
            .UiFill("Value", new Border(10, 18, 10, 6)).Text("", 66, Color.White, outline: 8);
        window.Ui("Message", 0, -68, 720, 110).TextByKey("merge_continue_text", 42, wrap: true, bold: false);

        var watch = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        var (pay, price) = window.TicketButton(0, -385, 560);
        return new UIContinue
        {
            fillBar = ring,
            countDownText = countdown.Get<Label>(),
            continueButton = watch,
            ticketButton = pay,
            ticketText = price,
            closeButton = window.CloseButton(),
        };
    }

    static UIBuyMorePopup MoreTime(SceneObject root)
    {
        var window = root.Window("merge_time_up", 880, 860, static () => { }, "popup-4").DelayTaps();
        root.Growing();
        var offers = AddTimeOffers(window);
        return new UIBuyMorePopup
        {
            ticketTimeText = offers.TicketTime,
            buyCoin = offers.Pay,
            textCoin = offers.Price,
            adsTimeText = offers.VideoTime,
            buyAD = offers.Watch,
            cancel = window.CloseButton(),
        };
    }

    static UIBonusTimePopup BonusTime(SceneObject root)
    {
        var window = root.Window("merge_bonus_time", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine").DelayTaps();
        var level = window.Ui("Level", 0, 360, 600, 70).Text("", 50);
        var offers = AddTimeOffers(window);
        var close = window.CloseButton();
        window.TextButton("NoThanks", -400, "no_thanks").Clicked = () => close.Clicked?.Invoke();
        return new UIBonusTimePopup
        {
            pausesGame = true,
            levelText = level.Get<Label>(),
            ticketTimeText = offers.TicketTime,
            ticketButton = offers.Pay,
            priceText = offers.Price,
            adsTimeText = offers.VideoTime,
            adsButton = offers.Watch,
            closeButton = close,
        };
    }

    /// <summary>Adds two offers of extra time, one for a ticket and one for a video. If only one is visible, it is centred.</summary>
    static TimeOffers AddTimeOffers(SceneObject window)
    {
        const float buttonY = -250, buttonWidth = 340;
        var row = window.UiFill("Offers").Row(60);
        var (ticketOffer, ticketTime) = AddTimeOffer(row, "ForTicket");
        var (videoOffer, videoTime) = AddTimeOffer(row, "ForAd");
        var (pay, price) = ticketOffer.TicketButton(0, buttonY, buttonWidth);
        var watch = videoOffer.ClickButton("Watch", 0, buttonY, buttonWidth, 150, "leaf", "free", "icon-video");
        return new TimeOffers(ticketTime, pay, price, videoTime, watch);
    }

    static (SceneObject Offer, Label Time) AddTimeOffer(SceneObject row, string name)
    {
        var offer = row.Ui(name, width: 340);
        offer.Ui("Slot", 0, 60, 340, 400).Picture("art/ui/slot-normal").Ui("Clock", 0, 50, 220, 220).Picture("art/ui/icon-timer");
        var time = offer.Ui("Seconds", 0, -65, 300, 90).Text("", 72, Color.White, outline: 10);
        return (offer, time.Get<Label>());
    }

    static UIBuyMoreBooster BuyBooster(SceneObject root)
    {
        var window = root.Window("booster_buy", 880, 1060, static () => { }, "popup-2", "ribbon-tangerine");
        root.Growing();
        var (icon, name, description) = window.BoosterCard(210, "art/merge/booster-bomb");
        var watch = window.ClickButton("Watch", 0, -215, 560, 150, "leaf", "free", "icon-video");
        var (pay, price) = window.TicketButton(0, -385, 560);
        return new UIBuyMoreBooster
        {
            pausesGame = true,
            iconImg = icon,
            boosterNameText = name,
            boosterDecsText = description,
            buyAD = watch,
            buyCoin = pay,
            priceText = price,
            exitButton = window.CloseButton(),
        };
    }

    static UIUnlockBooster NewBooster(SceneObject root)
    {
        var window = root.Window("merge_new_booster", 880, 980, null, "popup-3", "ribbon-grape").DelayTaps();
        var (icon, name, description) = window.BoosterCard(210, "art/merge/booster-bomb");
        return new UIUnlockBooster
        {
            pausesGame = true,
            uiUnlock = icon.Owner,
            iconImg = icon,
            nameText = name,
            descText = description,
            claim = window.ClickButton("Claim", 0, -310, 460, 160, "lemon", "claim").UseForBackKey(),
        };
    }

    sealed record TimeOffers(Label TicketTime, Button Pay, Label Price, Label VideoTime, Button Watch);
}
