using Myapi;
using Simulator;

namespace Game.Tests;

public sealed class EventLogTests : IDisposable
{
    const string Accepted = """{"message":"ok", "status": 1}""";

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly TestServer server = new();
    HeadlessHost host;

    public EventLogTests() => host = Start();

    string LogFile => Path.Combine(folder, "log.dat");
    string[] PendingEvents => File.Exists(LogFile) ? File.ReadAllLines(LogFile) : [];

    public void Dispose()
    {
        host.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    HeadlessHost Start()
    {
        var started = new HeadlessHost(dataFolder: folder);
        Simulation.Install();
        new SceneObject("services").Add<ApiManager>();
        Prefs.SetString("mem_url_log", "");
        return started;
    }

    [Fact]
    public void Events_are_stored_until_a_server_address_is_known()
    {
        LogEventApi.Instance().logLevel(3, "he said \"go\";s;\nnow", TypeDif.Hard, LevelPassStatus.Win, 12, "hub");
        Assert.Single(PendingEvents);
        Assert.Empty(server.Requests);

        host.Dispose();
        host = Start();
        Prefs.SetString("mem_url_log", server.Address);
        server.Answer = _ => TestServer.Ok(Accepted);
        LogEventApi.Instance().pushMemLog();
        TestServer.Run(host, () => PendingEvents.Length == 0);

        var request = Assert.Single(server.Requests);
        Assert.StartsWith("POST /logLevel?gameid=1&deviceid=", request);
        Assert.Contains("Content-Type: application/json\r\n", request);
        var body = request[(request.IndexOf("\r\n\r\n", StringComparison.Ordinal) + 4)..];
        const string mode = """he said \"go\"\u003bs;\nnow""";
        Assert.Equal(
            $$"""{"level":3,"mode":"{{mode}}","levelDifficulty":"Hard","duration":"12","passLevelStatus":"Win","where":"hub"}""",
            Uri.UnescapeDataString(body));
    }

    [Theory]
    [InlineData("HTTP/1.1 500 Broken\r\nContent-Length: 0\r\nConnection: close\r\n\r\n")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 13\r\nConnection: close\r\n\r\n{\"status\":10}")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 6\r\nConnection: close\r\n\r\n\"\\uzzz")]
    [InlineData("hello?")]
    [InlineData("")]
    public void An_event_that_could_not_be_sent_is_kept_and_retried_after_the_next_success(string response)
    {
        Prefs.SetString("mem_url_log", server.Address);
        server.Answer = _ => response;
        LogEventApi.Instance().logLogin();
        TestServer.Run(host, () => PendingEvents.Length == 1);

        server.Answer = _ => TestServer.Ok(Accepted);
        LogEventApi.Instance().LogAds(AdsTypeLog.Reward, "revive");
        TestServer.Run(host, () => PendingEvents.Length == 0);
        Assert.Equal(["/login", "/logAd", "/login"], server.Requests.Select(r => r.Split(' ', '?')[1]));
    }

    [Fact]
    public void A_refused_event_does_not_block_those_behind_it()
    {
        LogEventApi.Instance().logLogin();
        LogEventApi.Instance().LogAds(AdsTypeLog.Interstitial, "home");
        Prefs.SetString("mem_url_log", server.Address);
        server.Answer = request => TestServer.Ok(request.Contains("/login") ? """{"status":0}""" : Accepted);
        LogEventApi.Instance().pushMemLog();
        TestServer.Run(host, () => PendingEvents.Length == 1);
        Assert.Equal("1", PendingEvents[0].Split(";s;")[1]);
    }

    [Fact]
    public void Old_events_are_dropped_only_after_four_tries()
    {
        var now = Time.UtcNow.ToUnixTimeMilliseconds();
        long DaysAgo(int days) => now - days * 86_400_000L;
        File.WriteAllLines(LogFile,
        [
            $"{DaysAgo(10)};s;3;s;/a;s;{{}}", $"{DaysAgo(2)};s;4;s;/b;s;{{}}", $"{DaysAgo(4)};s;4;s;/c;s;{{}}",
            "x;s;0;s;/d;s;{}", "nonsense", "1;s;0;s;/e;s;{};s;",
        ]);
        Assert.Equal(["/a", "/b"], LogEventApi.Instance().listQueueLog.Select(l => l.url));
    }

    [Fact]
    public void The_number_of_unsent_events_is_limited_and_none_are_added_while_logging_is_off()
    {
        for (var i = 0; i < 251; i++) LogEventApi.Instance().LogAds(AdsTypeLog.Reward, "revive");
        Assert.Equal(200, PendingEvents.Length);
        Assert.EndsWith("\"count\":251}", PendingEvents[^1]);

        var pending = PendingEvents;
        Prefs.SetInt("mem_flag_log", 0);
        LogEventApi.Instance().LogAds(AdsTypeLog.Reward, "revive");
        Assert.Equal(pending, PendingEvents);
        Assert.Equal(253, Prefs.GetInt("gameResCountAds"));
    }
}
