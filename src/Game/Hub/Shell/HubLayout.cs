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
        var hub = new SceneObject(nameof(UIManager)).Add<UIManager>();
        hub.rectTransformCanvas = UiBuilding.NewCanvas("Hub", Order, canvas =>
        {
            hub.conten = canvas.UiFill("Tabs");
            var panels = panelNames.Select(name => hub.conten.UiFill(name)).ToArray();
            (hub.bottomBtn, hub.mainButtons) = TabBarLayout.Build(canvas, panels);
            hub.minigameButton = hub.mainButtons[UIManager.GamesTab].button;

            hub._viewOldChapterScrolView = OldChapterLayout.Build(canvas);
            var popups = canvas.UiFill("Popups");
            var balances = TopBarLayout.Build(canvas);
            hub.TopHolder = balances.Owner;

            EventsLayout.Build(panels[UIManager.EventsTab], hub.mainButtons[UIManager.EventsTab].button.Owner);
            hub.shopUI = ShopLayout.Build(panels[UIManager.ShopTab]);
            hub.homeUI = HomeLayout.Build(panels[UIManager.HomeTab], balances, chapter);
            hub.minigameUI = GamesLayout.Build(panels[UIManager.GamesTab]);
            hub.stotyUI = StoryLayout.Build(panels[UIManager.StoryTab], story);
            foreach (var panel in panels) panel.ActiveSelf = panel == panels[UIManager.HomeTab];

            AddPopups(hub, popups);
            HubPacksLayout.Build(hub, popups);
            (string, SceneObject)[] icons = [("art/ui/icon-hammer", balances.heardTransform),
                ("art/ui/icon-ticket", IconOf(balances.Ticket)), ("art/ui/icon-star", IconOf(balances.Star))];
            canvas.AddCoinFx(icons);
            canvas.AddUnCoinFx(icons);
            var texts = canvas.UiFill(nameof(TextPool));
            var text = texts.Ui("Text", 0, 0, 300, 100).Text("", 72, Palette.Lemon, outline: 12);
            text.ActiveSelf = false;
            texts.Add(new TextPool { pointPopup = text });
        });
        LoadingLayout.Build(hub);
        return hub;
    }

    static void AddPopups(UIManager hub, SceneObject popups)
    {
        var home = hub.homeUI;
        hub._buildScrolView = BuildLayout.Build(popups, home.exitbuildChapter);
        (hub._nextScrolView, hub._NextChapter) = NextChapterLayout.Build(popups, home.exitnextChapter);
        hub._comingSoonView = ComingSoonLayout.Build(popups, home.exitcomingSoon);
        hub.listenDaily = DailyLayout.Build(popups, home.exitDaily);
        hub.listenRewardTime = TimedRewardsLayout.Build(popups);
        hub.ArchievementPopup = AchievementsLayout.Build(popups);
        hub.ShopSkin = SkinShopLayout.Build(popups);
        hub.minigameUI.popupMinigameUnlock = UnlockLayout.Build(popups);
        DeliveryLayout.Build(popups);
        hub.avatarPopup = AvatarLayout.Build(popups);
        hub.Setting = SettingsLayout.Build(popups, home.exitSetting);
        hub.claimGift = GiftLayout.Build(popups, hub._buildScrolView.Get("Gift"));
    }

    static SceneObject IconOf(Label number) => number.Owner.Parent!.Get("Icon");
}
