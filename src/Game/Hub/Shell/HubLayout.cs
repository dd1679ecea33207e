using Hub;

namespace PimbrelMain;

using Pimbrel;

/// <summary>The hub's canvas from back to front: tabs, bars, popups, balances, flying icons.</summary>
static class HubLayout
{
    /// <summary>Delay for work that isn't visible yet, to keep it out of the busy first frame.</summary>
    public const float SecondsToDefer = 0.1f;

    const int Order = 100;

    static readonly string[] panelNames = ["Events", "Shop", "HomeUI", "Games", "Story"];

    /// <summary>Builds the screen over the chapter scene. Games hide the canvas, so the manager is outside it and keeps running.</summary>
    public static UIManager Build(Follow story, SceneObject chapter)
    {
        var manager = new SceneObject(nameof(UIManager));
        UiBuilding.NewCanvas("Hub", Order, canvas => AddContents(canvas, manager, story, chapter));
        return manager.Get<UIManager>();
    }

    static void AddContents(SceneObject canvas, SceneObject manager, Follow story, SceneObject chapter)
    {
        var tabs = canvas.UiFill("Tabs");
        var panels = panelNames.Select(name => tabs.UiFill(name)).ToArray();
        var (tabBar, buttons) = TabBarLayout.Build(canvas, panels);
        var oldChapter = OldChapterLayout.Build(canvas);
        var popups = canvas.UiFill("Popups");
        var balances = TopBarLayout.Build(canvas);

        EventsLayout.Build(panels[UIManager.EventsTab], buttons[UIManager.EventsTab].button.Owner);
        var shop = ShopLayout.Build(panels[UIManager.ShopTab]);
        var home = HomeLayout.Build(panels[UIManager.HomeTab], balances, chapter);
        var chapters = StoryLayout.Build(panels[UIManager.StoryTab], story);

        var build = BuildLayout.Build(popups, home.exitbuildChapter);
        var (nextChapterPopup, nextChapter) = NextChapterLayout.Build(popups, home.exitnextChapter);
        var comingSoon = ComingSoonLayout.Build(popups, home.exitcomingSoon);
        var daily = DailyLayout.Build(popups, home.exitDaily);
        var timedRewards = TimedRewardsLayout.Build(popups);
        var achievements = AchievementsLayout.Build(popups);
        var skins = SkinShopLayout.Build(popups);
        var games = GamesLayout.Build(panels[UIManager.GamesTab], UnlockLayout.Build(popups));
        DeliveryLayout.Build(popups);
        var avatars = AvatarLayout.Build(popups);
        var settings = SettingsLayout.Build(popups, home.exitSetting);
        var gift = GiftLayout.Build(popups, build.Get("Gift"));
        foreach (var panel in panels) panel.ActiveSelf = panel == home.Owner;

        var hub = manager.Add(new UIManager
        {
            rectTransformCanvas = canvas,
            conten = tabs,
            bottomBtn = tabBar,
            mainButtons = buttons,
            TopHolder = balances.Owner,
            homeUI = home,
            shopUI = shop,
            stotyUI = chapters,
            minigameUI = games,
            _buildScrolView = build,
            _nextScrolView = nextChapterPopup,
            _comingSoonView = comingSoon,
            _NextChapter = nextChapter,
            _viewOldChapterScrolView = oldChapter,
            ArchievementPopup = achievements,
            avatarPopup = avatars,
            claimGift = gift,
            listenDaily = daily,
            listenRewardTime = timedRewards,
            ShopSkin = skins,
            Setting = settings,
            loading = LoadingLayout.Build(),
        });
        HubPacksLayout.Build(home, popups);
        AddFlyingIcons(canvas, balances);
        AddRisingTexts(canvas);
    }

    static void AddFlyingIcons(SceneObject canvas, HearTicker balances)
    {
        (string, SceneObject)[] icons =
        [
            ("art/ui/icon-hammer", balances.heardTransform),
            ("art/ui/icon-ticket", IconOf(balances.Ticket)),
            ("art/ui/icon-star", IconOf(balances.Star)),
        ];
        canvas.AddCoinFx(icons);
        canvas.AddUnCoinFx(icons);
    }

    static void AddRisingTexts(SceneObject canvas)
    {
        var texts = canvas.UiFill(nameof(TextPool));
        var text = texts.Ui("Text", 0, 0, 300, 100).Text("", 72, Palette.Lemon, outline: 12);
        text.ActiveSelf = false;
        texts.Add(new TextPool { pointPopup = text });
    }

    static SceneObject IconOf(Label number) => number.Owner.Parent!.Get("Icon");
}
