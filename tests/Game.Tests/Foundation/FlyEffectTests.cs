namespace Game.Tests;

public sealed class FlyEffectTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly SceneObject canvas = UiBuilding.NewCanvas("ui", 0);
    readonly CountingText counter;
    readonly CoinFx coinFx;
    readonly UnCoinFx unCoinFx;
    int ended;

    public FlyEffectTests()
    {
        var pill = canvas.Ui("counter", 300, 800);
        counter = pill.Text("").Add<CountingText>();
        coinFx = canvas.AddCoinFx(("art/ui/icon-star", pill));
        unCoinFx = canvas.AddUnCoinFx(("art/ui/icon-star", pill));
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 3)]
    [InlineData(100, 24)]
    public void Every_icon_reports_its_landing_and_the_end_is_reported_once(int requested, int expected)
    {
        var landed = 0;
        Time.Scale = 0;
        coinFx.PlayFx(() => landed++, 0, Vector2.Zero, requested, IsDelay: true, () => ended++);
        Assert.Equal(0, landed);
        host.Run(5);
        Assert.Equal(expected, landed);
        Assert.Equal(1, ended);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(100)]
    public void A_payment_is_reported_once_however_many_icons_fly(int price)
    {
        unCoinFx.PlayFx(() => ended++, 0, canvas, canvas, canvas, price);
        Assert.Equal(0, ended);
        host.Run(5);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void Hiding_the_screen_ends_all_flying_effects()
    {
        coinFx.PlayFx(null, 0, Vector2.Zero, 5, IsDelay: false, () => ended++);
        unCoinFx.PlayFx(() => ended++, 0, null, null, canvas, 5);
        host.Run(0.4f);
        canvas.ActiveSelf = false;
        Assert.Equal(2, ended);
        coinFx.PlayFx(null, 0, Vector2.Zero, 5, IsDelay: false, () => ended++);
        unCoinFx.PlayFx(() => ended++, 0, null, null, canvas, 5);
        canvas.ActiveSelf = true;
        host.Run(3);
        Assert.Equal(4, ended);
        Assert.DoesNotContain(coinFx.Owner.Children, c => c.Name == "Icon" && c.ActiveSelf);
    }

    [Fact]
    public void The_counter_rises_to_the_new_balance_as_the_icons_land()
    {
        var label = counter.Get<Label>();
        counter.Show(10);
        coinFx.PlayFx(counter, 110, 0, canvas, 5);
        Assert.Equal("10", label.Text);
        host.Run(1.4f);
        Assert.InRange(int.Parse(label.Text), 11, 109);
        host.Run(2);
        Assert.Equal("110", label.Text);
    }

    [Fact]
    public void Overlapping_rewards_use_separate_icons_and_the_counter_never_runs_backwards()
    {
        var label = counter.Get<Label>();
        counter.Show(10);
        coinFx.PlayFx(counter, 30, 0, canvas, 20);
        host.Run(0.3f);
        coinFx.PlayFx(counter, 50, 0, canvas, 20);
        counter.CountTo(50);
        host.Step();
        host.Step();
        Assert.Equal(24, coinFx.Owner.Children.Count(c => c.Name == "Icon" && c.ActiveSelf));

        var last = 10;
        for (var frame = 0; frame < 120; frame++)
        {
            host.Step();
            Assert.InRange(int.Parse(label.Text), last, 50);
            last = int.Parse(label.Text);
        }

        counter.CountTo(45);
        host.Run(4);
        Assert.Equal("45", label.Text);
    }
}
