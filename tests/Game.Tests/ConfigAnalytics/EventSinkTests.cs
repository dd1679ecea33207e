using duzero.sdk;
using Platform;

namespace Game.Tests;

public sealed class EventSinkTests
{
    [Fact]
    public void Events_wait_in_order_until_the_service_is_ready()
    {
        using var host = new HeadlessHost();
        var ready = new TaskCompletionSource<string>();
        var listener = new Listener(ready.Task);
        Analytics.Service = listener;
        FIRhelper.logEvent("too early");
        new SceneObject("FIRhelper").Add<FIRhelper>();
        host.Step();
        FIRhelper.logEvent("first", new() { ["count"] = 1, ["share"] = 2.5f, ["name"] = "x" });
        FIRhelper.setUserProperty("kind", "new");
        FIRhelper.setUserProperty("short", "a");
        FIRhelper.logEvent("empty", []);
        Assert.Empty(listener.Main);
        Assert.Equal(["too early", "Login", "first", "empty"], listener.Engine);

        ready.SetResult("Available");
        host.Run(0.1f);
        FIRhelper.logEvent("now");
        Assert.Equal(["fir_init_1", "login", "first count=1:Int64 share=2.5:Double name=x:String", "kind is new", "short", "empty", "now"],
            listener.Main);
    }

    [Theory]
    [InlineData(-5, "_1")]
    [InlineData(1000, "_1")]
    [InlineData(1001, "_2")]
    [InlineData(9000, "_9")]
    [InlineData(9001, "_10")]
    public void Durations_are_logged_in_seconds(long milliseconds, string step)
    {
        using var host = new HeadlessHost();
        var listener = new Listener(Task.FromResult("Available"));
        Analytics.Service = listener;
        new SceneObject("FIRhelper").Add<FIRhelper>().logTime4Firebase("init", milliseconds);
        Assert.Equal(["Login", "fir_init" + step], listener.Engine);
    }

    [Fact]
    public void Diagnostic_events_must_be_switched_on_and_go_only_to_the_main_service()
    {
        using var host = new HeadlessHost();
        var listener = new Listener(Task.FromResult("Available"));
        Analytics.Service = listener;
        new SceneObject("FIRhelper").Add<FIRhelper>();
        host.Run(0.1f);
        listener.Main.Clear();
        listener.Engine.Clear();
        FIRhelper.logEvent4CheckErr("quiet");
        FIRhelper.flagLog4CheckErr = 101;
        FIRhelper.logEvent4CheckErr("loud");
        Assert.Equal(["loud"], listener.Main);
        Assert.Empty(listener.Engine);
    }

    sealed class Listener(Task<string> connected) : IAnalytics
    {
        public readonly List<string> Main = [], Engine = [];

        public Task<string> Connect() => connected;
        public void LogEvent(string name, IReadOnlyList<(string Name, object Value)>? parameters) =>
            Main.Add(name + string.Concat((parameters ?? []).Select(p => $" {p.Name}={p.Value}:{p.Value.GetType().Name}")));
        public void SetUserProperty(string name, string value) => Main.Add($"{name} is {value}");
        public void LogEngineEvent(string name, IReadOnlyDictionary<string, object>? parameters) => Engine.Add(name);
    }
}
