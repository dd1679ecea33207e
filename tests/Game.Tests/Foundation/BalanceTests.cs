/*
 * Checks the levels and balances that GameRes keeps in preferences, including grants that arrive
 * after a delay. Start builds a host on a folder owned by the test, adds DelayedGrants and records
 * changes and announcements in events. Because the folder outlives a host, a test can dispose one
 * and call Start again to imitate a restart of the game with the same saved data.
 */
using duzero.sdk;

namespace Game.Tests;

public sealed class BalanceTests : IDisposable
{
    static readonly DataTypeResource coins = new(RES_type.GOLD);

    readonly string folder = Directory.CreateTempSubdirectory("pimbrel-balances-").FullName;
    readonly List<string> events = [];
    HeadlessHost host;

    public BalanceTests() => host = Start();

    public void Dispose()
    {
        host.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Listeners are added anew for each host, while events keeps collecting across restarts.
    /// </summary>
    HeadlessHost Start()
    {
        var started = new HeadlessHost(dataFolder: folder);
        new SceneObject("services").Add<DelayedGrants>();
        GameRes.Changed += c => events.Add($"{c.Name} {c.Amount} {c.Before}>{c.After} {c.Reason}");
        Observer.AddObserver("resources_changed", _ => events.Add("announced"));
        return started;
    }

    [Fact]
    public void Every_level_starts_at_1_and_raising_one_also_raises_the_common_level()
    {
        foreach (var type in Enum.GetValues<Level_type>()) Assert.Equal(1, GameRes.GetLevel(type));
        Assert.Equal(1, GameRes.GetLevel(""));
        Assert.Equal(1, GameRes.GetLevel("boss"));

        GameRes.IncreaseLevel(Level_type.Common);
        GameRes.IncreaseLevel(Level_type.Adventure);
        GameRes.IncreaseLevel("boss");
        GameRes.IncreaseLevel("");
        // The common level starts at 1 and goes up with all four calls: 1 + 4 = 5. An empty name
        // means the common level itself, and adventure and boss each reach 2 on their own.
        Assert.Equal(5, GameRes.LevelCommon());
        Assert.Equal(5, Prefs.GetInt("game_res_lv_cm"));
        Assert.Equal(2, Prefs.GetInt("game_res_lv_adventure"));
        Assert.Equal(2, Prefs.GetInt("game_res_lv_boss"));
        Assert.False(Prefs.Has("game_res_lv_common"));
    }

    [Theory]
    [InlineData(12, 5, 12)]
    [InlineData(3, 5, 5)]
    public void The_level_saved_by_an_old_version_is_kept_if_it_is_higher(int oldLevel, int normalLevel, int expected)
    {
        Prefs.SetInt("game_res_level", oldLevel);
        GameRes.SetLevel(Level_type.Normal, normalLevel);
        GameRes.transLevelOld2New();
        Assert.Equal(expected, GameRes.GetLevel(Level_type.Normal));
    }

    [Fact]
    public void Balances_by_kind_and_by_key_are_separate_and_a_default_becomes_the_initial_balance()
    {
        // A default of 0 is returned without being stored, whereas the 5 below is written as the
        // balance.
        Assert.Equal(0, GameRes.getRes(RES_type.BUILDING_HAMMER, 0));
        Assert.False(Prefs.Has("game_res_building_hammer"));
        Assert.Equal(5, GameRes.getRes(RES_type.GOLD, 5));
        // coins has a key of its own, game_res_gold_0, so this 3 is not added to the 5 of plain
        // GOLD.
        Assert.True(GameRes.AddRes(coins, 3, "", isLog: false));
        Assert.Equal(5, Prefs.GetInt("game_res_gold"));
        Assert.Equal(3, Prefs.GetInt("game_res_gold_0"));
    }

    [Fact]
    public void A_refused_payment_takes_nothing_and_reports_nothing()
    {
        GameRes.AddRes(RES_type.GOLD, 7, "gift", isLog: true);
        Assert.True(GameRes.isAddRes(RES_type.GOLD, -7));
        Assert.False(GameRes.isAddRes(RES_type.GOLD, -8));
        Assert.False(GameRes.AddRes(RES_type.GOLD, -10, "shop", isLog: true));
        Assert.Equal(7, GameRes.getRes(RES_type.GOLD, 0));
        Assert.True(GameRes.AddRes(RES_type.GOLD, -7, "shop", isLog: true));
        // The refused payment of 10 leaves no entry between the two that succeeded.
        Assert.Equal(["gold 7 0>7 gift", "gold -7 7>0 shop"], events);
    }

    [Fact]
    public void A_balance_never_overflows()
    {
        GameRes.AddRes("x", int.MaxValue, "", isLog: false);
        // The sum stops at int.MaxValue and the call still succeeds; wrapping round would give a
        // negative balance.
        Assert.True(GameRes.AddRes("x", 5, "", isLog: false));
        Assert.Equal(int.MaxValue, GameRes.getRes("x", 0));
    }

    [Fact]
    public void A_delayed_grant_arrives_in_game_time_and_is_announced()
    {
        // At 0.4 seconds nothing has been paid, at 0.6 the grant is there. The callback runs
        // before the announcement, and with isLog false GameRes.Changed adds no entry.
        Assert.True(GameRes.AddRes(coins, 4, "", isLog: false, 0.5f, (before, after) => events.Add($"{before}>{after}")));
        host.Run(0.4f);
        Assert.Equal(0, GameRes.GetRes(coins, 0));
        host.Run(0.2f);
        Assert.Equal(4, GameRes.GetRes(coins, 0));
        Assert.Equal(["0>4", "announced"], events);
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("close")]
    [InlineData("kill")]
    public void A_delayed_grant_is_never_lost_and_never_paid_twice(string end)
    {
        GameRes.AddRes(coins, 4, "", isLog: false, 10);
        GameRes.AddRes(RES_type.STAR, 1, "", isLog: false, 10);
        host.Run(1);
        // For "kill" neither line runs, so the grant has to be saved already when it is made.
        if (end == "pause") MainLoop.SetPaused(true);
        if (end == "close") host.Close();
        // The first restart shows that the grants are not lost, the second that they are not paid
        // again. Each run of 11 seconds is longer than the delay of 10.
        for (var restart = 0; restart < 2; restart++)
        {
            host.Dispose();
            host = Start();
            host.Run(11);
            Assert.Equal(4, GameRes.GetRes(coins, 0));
            Assert.Equal(1, GameRes.getRes(RES_type.STAR, 0));
        }
    }
}
