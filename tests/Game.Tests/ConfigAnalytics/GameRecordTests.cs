using duzero.sdk;
using Myapi;
using Platform;
using Simulator;

namespace Game.Tests;

public sealed class GameRecordTests : IDisposable
{
    readonly HeadlessHost host = new();

    public GameRecordTests()
    {
        Simulation.Install();
        TrackingController.ModeAndLevel = () => (1, 12);
    }

    static IEnumerable<string> SentEvents => FIRhelper.listWaitLog.Select(e => e.eventName);

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_winning_streak_grows_with_each_win_and_ends_with_a_loss()
    {
        var streaks = new List<(int, int)>();
        foreach (var isWin in new[] { true, true, false, false, true })
        {
            TrackingController.OnStartGame(1);
            TrackingController.OnEndGame(isWin, "Out of time");
            streaks.Add((TrackingController.ConsecutiveWin(1), TrackingController.ConsecutiveLose(1)));
        }
        Assert.Equal([(1, 0), (2, 0), (0, 1), (0, 2), (1, 0)], streaks);
        Assert.Equal(0, TrackingController.ConsecutiveWin(0));
        Assert.Equal(["level_success_00012", "level_success_00012", "level_fail_00012", "level_fail_00012", "level_success_00012"],
            SentEvents);
    }

    [Fact]
    public void Play_time_is_counted_only_once_even_after_a_quick_restart()
    {
        TrackingController.OnStartGame(1);
        TrackingController.StartCountTime();
        host.Run(0.5f);
        TrackingController.StopCountTime();
        TrackingController.StartCountTime();
        TrackingController.StartCountTime();
        host.Run(3.4f);
        TrackingController.OnPauseGame();
        host.Run(2);
        // Only the total includes the pause.
        Assert.Equal(5, TrackingController.GetTotalDuration()![0]);
        Assert.Equal(3, TrackingController.GetDurationsPlay()![0]);

        TrackingController.OnBackToMenu();
        TrackingController.LogMove();
        host.Run(2);
        Assert.Null(TrackingController.GetTotalDuration());
    }

    [Fact]
    public void Events_wait_for_an_access_token_and_are_sent_together()
    {
        new SceneObject("services").Add<ApiManager>();
        for (var i = 0; i < 10; i++)
            LogEventHub.addCacheLog(new ObjectLogEvent { event_name = "n" + i, logEventParameters = new() { count_ads = i } });
        LogEventHub.logEvent();
        Assert.Equal(10, PendingCount());

        Prefs.SetString("access_token", "abc");
        Network.IsAvailable = () => false;
        LogEventHub.logEvent();
        Assert.Equal(0, PendingCount());
        TestServer.Run(host, () => PendingCount() == 10);

        Network.IsAvailable = () => true;
        host.Run(30);
        LogEventHub.logEvent();
        Assert.Equal(10, PendingCount());
        host.Run(31);
        LogEventHub.logEvent();
        TestServer.Run(host, () => DataFolder.ReadText("simulator.log")?.Contains("event-log") ?? false);
        host.Run(1);
        Assert.Equal(0, PendingCount());

        static int PendingCount() => Prefs.GetString("log_event.tmp").Split("event_name").Length - 1;
    }

    [Fact]
    public void Only_one_access_token_is_requested_at_a_time()
    {
        new SceneObject("services").Add<ApiManager>();
        var player = new DataUser();
        player.GenerateBaseInfor();
        var replies = new List<bool>();
        RequestToken();
        API_GetAccessToken.Instance.Request(_ => replies.Add(false), player, 5);
        TestServer.Run(host, () => replies.Count > 0);
        RequestToken();
        TestServer.Run(host, () => replies.Count > 1);
        Assert.Equal([true, true], replies);

        void RequestToken() => API_GetAccessToken.Instance.Request(reply => replies.Add(reply is { success: true }), player, 5);
    }
}
