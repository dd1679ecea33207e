namespace Game.Tests;

public sealed class HelperTests
{
    [Fact]
    public void Countdowns_survive_scene_changes_and_can_be_paused_and_cancelled()
    {
        using var host = new HeadlessHost();
        Scenes.Register("next", () => { });
        var done = new List<string>();
        var first = Pimbrel.Helper.CreateCounter(0, () => done.Add("first"));
        var paused = Pimbrel.Helper.CreateCounter(1, () => done.Add("paused"));
        var cancelled = Pimbrel.Helper.CreateCounter(1, () => done.Add("cancelled"));
        paused.IsPause = true;
        cancelled.Cancel();
        Scenes.Load("next");
        host.Run(2);
        Assert.Equal(["first"], done);
        paused.IsPause = false;
        host.Run(1.1f);
        Assert.Equal(["first", "paused"], done);

        var later = Pimbrel.Helper.CreateCounter(0.1f, () => done.Add("later"));
        first.Cancel();
        cancelled.Setup(0.2f, () => done.Add("again"));
        host.Run(0.5f);
        Assert.NotSame(first, later);
        Assert.Equal(["first", "paused", "later", "again"], done);
    }

    [Fact]
    public void Shuffling_does_not_change_the_original_list()
    {
        int[] numbers = [.. Enumerable.Range(0, 30)];
        var shuffled = Pimbrel.Helper.Shuffle(numbers);
        Assert.NotEqual(numbers, shuffled);
        Assert.Equal(Enumerable.Range(0, 30), numbers);
        Assert.Equal(numbers, shuffled.Order());
    }
}
