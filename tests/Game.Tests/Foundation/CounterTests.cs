/*
 * Checks the countdowns made by Helper.CreateCounter, which advance as the host steps through
 * frames, and the short form of large amounts.
 */
namespace Game.Tests;

public sealed class CounterTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_countdown_calls_back_once_across_scenes_and_follows_the_game_clock()
    {
        Scenes.Register("next", () => { });
        var calls = 0;
        Helper.CreateCounter(0.25f, () => calls++);
        Scenes.Load("next");
        // Two steps reach 0.2 of 0.25 seconds. The step at scale 0 adds nothing, and the next one
        // reaches 0.3 and calls back.
        for (var i = 0; i < 2; i++) host.Step(0.1f);
        Time.Scale = 0;
        host.Step(0.1f);
        Assert.Equal(0, calls);
        Time.Scale = 1;
        host.Step(0.1f);
        host.Run(1);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Cancelling_a_finished_countdown_does_not_stop_another_one()
    {
        var calls = new List<string>();
        Helper.Counter? inner = null;
        // A countdown of 0 ends in the first step, and its callback starts inner. Cancelling the
        // finished one afterwards must leave inner running.
        var oldCounter = Helper.CreateCounter(0, () => inner = Helper.CreateCounter(0.1f, () => calls.Add("inner")));
        host.Step();

        oldCounter.Cancel();
        var cancelled = Helper.CreateCounter(0.1f, () => calls.Add("cancelled"));
        var paused = Helper.CreateCounter(0.1f, () => calls.Add("paused"));
        cancelled.Cancel();
        paused.IsPause = true;
        host.Run(0.5f);

        Assert.NotNull(inner);
        Assert.Equal(["inner"], calls);
        paused.IsPause = false;
        host.Run(0.2f);
        Assert.Equal(["inner", "paused"], calls);
    }

    [Fact]
    public void A_countdown_that_starts_itself_again_runs_once_a_frame()
    {
        var calls = 0;
        Helper.CreateCounter(0, Repeat);
        for (var i = 0; i < 3; i++) host.Step();
        Assert.Equal(3, calls);

        void Repeat()
        {
            calls++;
            // A restart from within the callback waits for the next frame. The limit of 100 lets
            // the test fail instead of hanging if it ran in the same frame.
            if (calls < 100) Helper.CreateCounter(0, Repeat);
        }
    }

    /// <summary>
    /// Short forms begin at 10,000 and cut off the rest without rounding: 1,999,999 gives 1M.
    /// Negative amounts stay in full.
    /// </summary>
    [Theory]
    [InlineData(9_999, "9999")]
    [InlineData(10_000, "10K")]
    [InlineData(999_999, "999K")]
    [InlineData(1_999_999, "1M")]
    [InlineData(12_345_678_901, "12B")]
    [InlineData(-50_000, "-50000")]
    public void Large_amounts_are_abbreviated(long money, string text) => Assert.Equal(text, Helper.ConvertMoneyToString(money));
}
