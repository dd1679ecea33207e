using duzero.sdk;

namespace Game.Tests;

public sealed class MainThreadQueueTests
{
    static AdsProcessCB NewQueue() => new SceneObject("Queue") { RunsWhileSuspended = true }.Add<AdsProcessCB>();

    [Fact]
    public void Calls_run_in_order_when_they_are_due_even_while_the_game_is_suspended()
    {
        using var host = new HeadlessHost();
        var queue = NewQueue();
        var log = new List<string>();
        queue.Enqueue(() => log.Add("late"), 0.5f);
        queue.Enqueue(() =>
        {
            log.Add("first");
            queue.Enqueue(() => log.Add("same frame"));
            queue.Enqueue(() => log.Add("next frame"), 0.001f);
        });
        queue.Enqueue(null);
        queue.Enqueue(() => log.Add("second"));
        Time.Scale = 0;
        MainLoop.Suspend();

        host.Step();
        Assert.Equal(["first", "second", "same frame"], log);
        host.Step();
        Assert.Equal("next frame", log[^1]);
        host.SkipTime(TimeSpan.FromHours(-1));
        host.Run(0.45f);
        Assert.Equal(4, log.Count);
        host.Run(0.1f);
        Assert.Equal("late", log[^1]);
    }

    [Fact]
    public void A_failing_call_is_dropped_and_those_behind_it_run_in_the_next_frame()
    {
        using var host = new HeadlessHost();
        var queue = NewQueue();
        var count = 0;
        queue.Enqueue(() => throw new InvalidOperationException("meant to fail"));
        queue.Enqueue(() => count++);
        host.Step();
        Assert.Equal(0, count);
        host.Step();
        host.Step();
        Assert.Equal(1, count);
    }

    [Fact]
    public void Calls_from_many_threads_run_once_each()
    {
        using var host = new HeadlessHost();
        NewQueue();
        var count = 0;
        var senders = Enumerable.Range(0, 8).Select(_ => Task.Run(() =>
        {
            for (var i = 0; i < 500; i++) AdsProcessCB.Instance().Enqueue(() => count++);
        })).ToArray();
        while (!Task.WhenAll(senders).IsCompleted) host.Step();
        host.Step();
        Assert.Equal(4000, count);
    }

    [Fact]
    public void Without_a_queue_nothing_is_accepted()
    {
        using var host = new HeadlessHost();
        Assert.False(AdsProcessCB.Exists());
        Assert.Throws<InvalidOperationException>(AdsProcessCB.Instance);
    }
}
