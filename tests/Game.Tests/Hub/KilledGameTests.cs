namespace Game.Tests.Hub;

/// <summary>
/// A game killed at any frame keeps its books in order: what the player holds is what he began with, plus every reward
/// that is marked as claimed, minus the price of everything that is his.
/// </summary>
public sealed class KilledGameTests : IDisposable
{
    const int Hammers = 9, Tickets = 40, Stars = 10;

    static readonly string[][] visits =
    [
        ["HomeUI/Daily", "Daily/Window/Claim", "Daily/Window/Close"],
        ["HomeUI/TimedRewards", "Step1/Get", "TimedRewards/Popup/Window/Close"],
        ["HomeUI/Achievements", "Game_Jump_Play/Get", "Game_Jump_Play/Get", "Game_Jump_Play/Get", "Achievements/Window/Close"],
        ["HomeUI/Skins", "skin_1/Get", "Window/Cakes", "slice_moon/Get", "Skins/Window/Close"],
        ["HomeUI/Chapter", "UiBuildButton/Build"],
        ["TabBar/Buttons/games", "game_doremi", "UnlockGame/Window/Choice/Unlock"],
        ["TabBar/Buttons/events", "Gift1", "Gift2"],
    ];

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void The_books_stay_in_order(int seed)
    {
        var chance = new Random(seed);
        using (var game = Open()) Play(game);
        foreach (var visit in visits)
            for (var isOver = false; !isOver;)
            {
                using var game = Open();
                AssertOrder();
                isOver = Survives(game, visit, chance);
            }
        using var last = Open();
        AssertOrder();
    }

    /// <summary>Makes a visit until death; false when it came too soon.</summary>
    static bool Survives(HubGame game, string[] visit, Random chance)
    {
        var framesToLive = chance.Next(1, 120 * visit.Length);
        foreach (var tap in visit)
        {
            try { game.Host.Tap(tap); }
            catch (InvalidOperationException) { /* Claimed before the last death. */ }
            for (var frames = chance.Next(40, 100); frames > 0; frames--)
            {
                if (framesToLive-- == 0) return false;
                game.Host.Step();
            }
        }
        return true;
    }

    [Fact]
    public void An_undisturbed_player_gets_everything()
    {
        using (var game = Open())
        {
            Play(game);
            foreach (var tap in visits.SelectMany(static visit => visit))
            {
                game.Host.Tap(tap);
                game.Host.Run(tap.EndsWith("/Build") ? 9 : 4);
                if (tap.EndsWith("/Build")) game.Tap("Build/Window/Close");
            }
        }
        using var last = Open();
        AssertOrder();
        Assert.Equal((Hammers + 2 - 2 + 2, Tickets + 2 + 3 - 10 - 8 + 3, Stars + 2 - 3), Held);
    }

    HubGame Open() => new(folder, miniGame: 5, start:
    [
        ("heart", Hammers), ("teckit", Tickets), ("star_value", Stars), .. HubGame.QuietDay,
    ]);

    /// <summary>Earns what the taps claim.</summary>
    static void Play(HubGame game)
    {
        DataMissionGet.SetScoreMissionCurrent(EMission.Game_Jump_Play, 12);
        game.Host.Run(121);
    }

    static (int, int, int) Held => (HubGame.Balances.GetHeart(), HubGame.Balances.GetTicket(), HubGame.Balances.GetStar());

    static void AssertOrder()
    {
        var (hub, hammers, tickets, stars) = (HubGame.Hub, Hammers, Tickets, Stars);
        tickets += hub.listenDaily.dataDaily.daily.Where(d => d.ISUnlocked).Sum(d => d.ticket);
        foreach (var step in hub.listenRewardTime.dataRewardTime.rewardTime.Where(s => s.done))
            if (step.ticketOrHammer) tickets += step.quality;
            else hammers += step.quality;
        foreach (var row in hub.ArchievementPopup.ArList)
            foreach (var reward in row.dataArchivement.rewardGets.Take(DataMissionGet.GetIndexMissionCurrent(row.dataArchivement.type)).Select(m => m.res))
                if (reward.type == ERes.Star) stars += reward.value;
                else tickets += reward.value;
        tickets -= hub.ShopSkin.listSkin.Concat(hub.ShopSkin.listCarpetData).SelectMany(p => p.listDataShopSkin).Where(s => s._done).Sum(s => s._ticket);
        stars -= hub.minigameUI.minigames.minigame.Where(g => g.isUnlocked).Sum(g => g.starToUnlock);
        hammers -= Pimbrel.GameManager.Instance!.followChapter.listChapter.chapter.SelectMany(c => c.dataChapter.listTasks).SelectMany(g => g.tasks)
            .Where(t => t.isUnlocked).Sum(t => t.price);
        var events = Scenes.Find<EventManager>()!;
        foreach (var gift in events.GetAllDBEvent().SelectMany(e => e.gifts![0].data).Where(events.IsClaim))
            if (gift.data[0].dataTypeResource.type == duzero.sdk.RES_type.TICKET) tickets += gift.data[0].amount;
            else hammers += gift.data[0].amount;
        Assert.Equal((hammers, tickets, stars), Held);
    }
}
