using duzero.sdk;
using master;
using Simulator;

namespace Game.Tests;

/// <summary>When packs are offered, for how long, and in which order their popups open.</summary>
public sealed class PackRulesTests : IDisposable, IConfigIAPController
{
    const PackType Pack = PackType.SpecialPack;

    readonly HeadlessHost host = new(new GameSetup(static () =>
    {
        Simulation.Setup.Register();
        Scenes.Register("Packs", static () => { });
    }, "Packs"), startTime: HubGame.Start);
    readonly Dictionary<PackType, DB_PackConfig> rules = [];
    readonly IAPManager manager;

    public PackRulesTests()
    {
        host.Step();
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        manager = canvas.Add(new IAPManager { holdPopupPack = canvas, configController = this });
    }

    static string VisiblePacks => string.Join(" ", Scenes.FindAll<OfferPack>().Where(static p => !p.isDispose).Select(static p => p.type));

    public void Dispose() => host.Dispose();

    public DB_PackConfig? GetPackConfig(PackType type) => rules.GetValueOrDefault(type);

    void Offer(PackType type, Action<DB_PackConfig>? set = null)
    {
        rules[type] = new() { type = type, groupData = [new() { sku = "x" }], levelLoop = 1, showAnyWhere = 1 };
        set?.Invoke(rules[type]);
        manager.dbPack.allPackData = [.. manager.dbPack.allPackData, new() { type = type, prefabDir = "UI/Packs/1" }];
    }

    /// <summary>Ends a level, and returns whether a pack is shown at a position.</summary>
    bool EndLevel(int level, int position = 0, int limit = 1)
    {
        manager.ShowPack(level, ELevelDiff.Easy, "test", position, limit, out var isShown);
        return isShown;
    }

    void CloseTop()
    {
        Scenes.FindAll<OfferPack>().Single(static p => !p.isDispose).Hide(false);
        host.Run(0.5f);
    }

    [Theory]
    [InlineData(3600, 0, 3599, 5, true, false)]
    [InlineData(3600, 0, 3600, 0, false, false)]
    [InlineData(0, 0, 999_999, 9, true, false)]
    [InlineData(0, 2, 0, 1, true, false)]
    [InlineData(0, 2, 0, 2, false, true)]
    [InlineData(3600, 1, 0, 1, false, true)]
    public void A_pack_is_active_within_its_time_window_and_purchase_limit(int window, int maxPurchases, int secondsLater, int bought,
        bool isActive, bool isSoldOut)
    {
        Offer(Pack, c =>
        {
            c.timeActive = window;
            c.maxNumOfPurchases = maxPurchases;
        });
        Assert.False(manager.IsActive(Pack));
        manager.OnStart();
        for (var i = 0; i < bought; i++) manager.AddPurchase(Pack, 0, $"product {i % 2}");
        host.SkipTime(TimeSpan.FromSeconds(secondsLater));
        Assert.Equal(isActive, manager.IsActive(Pack));
        Assert.Equal(isSoldOut, manager.IsMaxPurchase(Pack));
        Assert.Equal(bought, manager.GetNumOfPurchase(Pack));
    }

    [Theory]
    [InlineData(2, 600, 599, true, 0)]
    [InlineData(2, 600, 600, false, 600)]
    [InlineData(2, 0, 99_999, true, 0)]
    [InlineData(9, 600, 0, false, 0)]
    public void A_sale_ends_after_its_time_and_starts_again_on_a_new_day(int fromLevel, int length, int secondsLater, bool isOnSale,
        int nextStart)
    {
        GameRes.SetLevel(Level_type.Adventure, 3);
        Offer(Pack, c =>
        {
            c.levelStartSale = fromLevel;
            c.saleTime = length;
        });
        manager.ActivePack();
        var start = manager.GetTimeStartSale(Pack);
        host.SkipTime(TimeSpan.FromSeconds(secondsLater));
        Assert.Equal(isOnSale, manager.IsSale(Pack));
        manager.OnNewDay();
        Assert.Equal(nextStart * 1000L, manager.GetTimeStartSale(Pack) - start);
    }

    [Fact]
    public void The_end_of_a_level_activates_a_pack_and_later_shows_it_as_configured()
    {
        Offer(Pack, static c =>
        {
            c.lvActive = 3;
            c.levelLoop = 5;
            c.showAnyWhere = 0;
            c.posShow = [1];
            c.showInSection = 1;
        });
        Assert.False(EndLevel(2, 1));
        Assert.False(manager.IsActive(Pack));
        Assert.False(EndLevel(5, 1));
        Assert.True(manager.IsActive(Pack));

        // Shown after every fifth level, at position 1 only, and once per level.
        Assert.False(EndLevel(6, 1));
        Assert.False(EndLevel(5, 0));
        Assert.True(EndLevel(5, 1));
        Assert.False(EndLevel(10, 0));
        Assert.True(EndLevel(10, 1));
        CloseTop();
        CloseTop();
        Assert.False(EndLevel(5, 1));

        // Without an interval, the levels are listed.
        rules[Pack].levelLoop = 0;
        Assert.False(EndLevel(15, 1));
        rules[Pack].lvShow = [15];
        Assert.True(EndLevel(15, 1));
    }

    [Fact]
    public void Pack_popups_open_one_after_another_and_the_end_of_the_last_is_reported_once()
    {
        var ended = 0;
        Offer(PackType.GoldPack1);
        Offer(PackType.GoldPack2);
        Offer(PackType.GoldPack3);
        manager.ActivePack();
        AbsIAPManager.OnCloseAllPopup = () => ended++;
        EndLevel(1, limit: 2);
        manager.ShowPromo("test", condition: true);
        Assert.Equal("GoldPack2", VisiblePacks);
        CloseTop();
        Assert.Equal("GoldPack3", VisiblePacks);
        Assert.Equal(0, ended);
        CloseTop();
        manager.ShowPromo("test", condition: true);
        Assert.Equal("", VisiblePacks);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void A_removed_pack_does_not_block_the_others_in_the_queue()
    {
        var ended = 0;
        Offer(PackType.GoldPack1);
        Offer(PackType.GoldPack2);
        manager.ActivePack();
        AbsIAPManager.OnCloseAllPopup = () => ended++;
        manager.AddPromoWait(PackType.LegendPack);
        manager.AddPromoWait(PackType.GoldPack1);
        manager.AddPromoWait(PackType.GoldPack2);
        manager.RemovePack(PackType.GoldPack1);
        manager.ShowPromo("test", condition: true);
        Assert.Equal("GoldPack2", VisiblePacks);
        manager.AddPromoWait(PackType.LegendPack);
        CloseTop();
        Assert.Equal("", VisiblePacks);
        Assert.Equal(1, ended);
    }

    [Theory]
    [InlineData("1.02:05:00", "01d:02h")]
    [InlineData("02:05:09", "02h:05m")]
    [InlineData("00:59:59", "59:59")]
    public void A_packs_popup_shows_the_time_left_and_closes_when_it_runs_out(string left, string text)
    {
        var time = TimeSpan.Parse(left, System.Globalization.CultureInfo.InvariantCulture);
        Offer(Pack, c => c.timeActive = (long)time.TotalSeconds);
        manager.ActivePack();
        manager.ShowPopupPromo(Pack, "test", isWait: false);
        Assert.Equal(text, Scenes.FindObject("Clock/Left")!.Get<Label>().Text);
        host.SkipTime(time);
        host.Run(0.5f);
        Assert.Equal("", VisiblePacks);
    }
}
