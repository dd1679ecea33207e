using Platform;
using Simulator;

namespace Game.Tests;

public sealed class PhoneTests
{
    [Fact]
    public void The_phone_answers_later_on_its_own_thread_and_every_call_is_logged()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        (string Object, string Method, string Text, string? Thread) message = default;
        HostBridge.Message += (o, m, t) => message = (o, m, t, Thread.CurrentThread.Name);

        HostBridge.Runtime.New("duzero.plugin.util.GameUtil").Call("getAdsIdentify", HostBridge.Runtime.CurrentActivity);
        host.Run(0.1f);
        Assert.Null(message.Object);
        host.Run(0.3f);

        Assert.Equal("GameHelper", message.Object);
        Assert.Equal("HandleGetAdsIdentify", message.Method);
        Assert.Equal("phone", message.Thread);
        Assert.DoesNotMatch("^0000000|^$", message.Text);
        var lines = DataFolder.ReadText("simulator.log")!.Trim().Split('\n');
        Assert.Contains("\"kind\":\"call\",\"target\":\"duzero.plugin.util.GameUtil\",\"method\":\"getAdsIdentify\"", lines[0]);
        Assert.Contains("\"arguments\":[\"" + message.Text + "\"]", lines[1]);
    }

    [Theory]
    [InlineData("vibrate", 100L, 50)]
    [InlineData("vibrate", 100)]
    [InlineData("Vibrate", 100, 50)]
    public void A_call_with_a_wrong_name_or_argument_type_is_refused(string method, params object[] arguments)
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        var device = HostBridge.Runtime.New("duzero.plugin.util.GameUtil");
        device.Call("vibrate", HostBridge.Runtime.CurrentActivity, 100, 50);
        Assert.Throws<MissingMethodException>(() => device.Call(method, [HostBridge.Runtime.CurrentActivity, .. arguments]));
    }

    [Theory]
    [InlineData("{ oops")]
    [InlineData("[1]")]
    [InlineData("""{ "phone": { "country": null } }""")]
    public void The_script_is_reloaded_when_it_changes_and_a_broken_one_gives_the_defaults(string broken)
    {
        using var host = new HeadlessHost();
        var phone = Simulation.Install();
        DataFolder.WriteText("simulator.json", """{ "phone": { "country": "vn" } }""");
        Assert.Equal("vn", Country());
        DataFolder.WriteText("simulator.json", broken);
        File.SetLastWriteTimeUtc(DataFolder.PathOf("simulator.json"), DateTime.UtcNow.AddMinutes(1));
        Assert.Equal(new DeviceScript().Country, Country());

        string Country() => phone.Script.Section<DeviceScript>("phone").Country;
    }

    [Fact]
    public void The_game_regains_focus_when_the_last_sheet_closes()
    {
        using var host = new HeadlessHost();
        Simulation.Install();
        var game = new SceneObject("Game").Add<Listener>();
        var device = HostBridge.Runtime.New("duzero.plugin.util.GameUtil");
        for (var i = 0; i < 2; i++) device.Call("appReview", HostBridge.Runtime.CurrentActivity);
        host.Run(1);
        MainLoop.SetFocused(false);
        MainLoop.SetFocused(true);
        host.Step();
        Assert.False(game.HasFocus);

        host.Tap("PhoneSheet/Sheet/Later");
        host.Run(1);
        Assert.False(game.HasFocus);
        host.Tap("PhoneSheet/Sheet/Later");
        host.Run(1);
        Assert.True(game.HasFocus);
    }

    sealed class Listener : Component
    {
        public bool HasFocus { get; private set; } = true;

        protected override void OnFocus(bool focused) => HasFocus = focused;
    }
}
