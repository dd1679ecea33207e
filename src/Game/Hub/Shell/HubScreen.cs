namespace PimbrelMain;

using Pimbrel;

/// <summary>The hub's canvas from back to front: tabs, bars, popups, balances, flying icons.</summary>
static class HubScreen
{
    /// <summary>Delay for work that isn't visible yet, to keep it out of the busy first frame.</summary>
    public const float SecondsToDefer = 0.1f;

    const int Order = 100;

    static readonly string[] panelNames = ["Events", "Shop", "HomeUI", "Games", "Story"];

    /// <summary>Builds the screen over the chapter scene. Games hide the canvas, so the manager is outside it and keeps running.</summary>
    public static UIManager Build(Follow story, SceneObject chapter)
    {
        var hub = new SceneObject(nameof(UIManager)).Add<UIManager>();
        hub.rectTransformCanvas = UiBuilding.NewCanvas("Hub", Order, canvas =>
        {
            hub.conten = canvas.UiFill("Tabs");
            var panels = panelNames.Select(name => hub.conten.UiFill(name)).ToArray();
            (hub.bottomBtn, hub.mainButtons) = TabBar.Build(canvas, panels);
            hub.minigameButton = hub.mainButtons[UIManager.GamesTab].button;

            hub._viewOldChapterScrolView = OldChapterScreen.Build(canvas);
            var popups = canvas.UiFill("Popups");
            var balances = TopBar.Build(canvas);
            hub.TopHolder = balances.Owner;

            EventsScreen.Build(panels[UIManager.EventsTab], hub.mainButtons[UIManager.EventsTab].button.Owner);
            hub.shopUI = ShopScreen.Build(panels[UIManager.ShopTab]);
            hub.homeUI = HomeScreen.Build(panels[UIManager.HomeTab], balances, chapter);
            hub.minigameUI = GamesScreen.Build(panels[UIManager.GamesTab]);
            hub.stotyUI = StoryScreen.Build(panels[UIManager.StoryTab], story);
            foreach (var panel in panels) panel.ActiveSelf = panel == panels[UIManager.HomeTab];

            AddPopups(hub, popups);
            HubPacksScreen.Build(hub, popups);
            (string, SceneObject)[] icons = [("art/ui/icon-hammer", balances.heardTransform),
                ("art/ui/icon-ticket", IconOf(balances.Ticket)), ("art/ui/icon-star", IconOf(balances.Star))];
            canvas.AddCoinFx(icons);
            canvas.AddUnCoinFx(icons);
            var texts = canvas.UiFill(nameof(TextPool));
            var text = texts.Ui("Text", 0, 0, 300, 100).Text("", 72, Palette.Lemon, outline: 12);
            text.ActiveSelf = false;
            texts.Add(new TextPool { pointPopup = text });
        });
        LoadingScreen.Build(hub);
        return hub;
    }

    static void AddPopups(UIManager hub, SceneObject popups)
    {
        var home = hub.homeUI;
        hub._buildScrolView = BuildScreen.Build(popups, home.exitbuildChapter);
        (hub._nextScrolView, hub._NextChapter) = NextChapterScreen.Build(popups, home.exitnextChapter);
        hub._comingSoonView = ComingSoonScreen.Build(popups, home.exitcomingSoon);
        hub.listenDaily = DailyScreen.Build(popups, home.exitDaily);
        hub.listenRewardTime = TimedRewardsScreen.Build(popups);
        hub.ArchievementPopup = AchievementsScreen.Build(popups);
        hub.ShopSkin = SkinShopScreen.Build(popups);
        hub.minigameUI.popupMinigameUnlock = UnlockScreen.Build(popups);
        DeliveryScreen.Build(popups);
        hub.avatarPopup = AvatarScreen.Build(popups);
        hub.Setting = SettingsScreen.Build(popups, home.exitSetting);
        hub.claimGift = GiftScreen.Build(popups, hub._buildScrolView.Get("Gift"));
    }

    static SceneObject IconOf(Label number) => number.Owner.Parent!.Get("Icon");
}
