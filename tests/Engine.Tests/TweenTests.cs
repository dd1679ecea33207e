namespace Engine.Tests;

public sealed class TweenTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(LoopKind.Restart, 1, 0.5f, 5f)]
    [InlineData(LoopKind.Restart, 2, 1.25f, 2.5f)]
    [InlineData(LoopKind.Yoyo, 2, 1.25f, 7.5f)]
    [InlineData(LoopKind.Yoyo, 2, 3f, 0f)]
    [InlineData(LoopKind.Incremental, 3, 2.5f, 25f)]
    [InlineData(LoopKind.Restart, 2, 3f, 10f)]
    public void Loops_go_where_they_should(LoopKind kind, int loops, float after, float expected)
    {
        var value = 0f;
        Tweening.Value(0, 10, 1, v => value = v).Ease(Ease.Linear).Loops(loops, kind);
        for (var i = 0; i < 40; i++) host.Step(after / 40);
        Assert.Equal(expected, value, 0.01f);
    }

    [Fact]
    public void A_sequence_plays_steps_in_order_and_each_loop_again()
    {
        var heard = "";
        new Sequence()
            .Call(() => heard += "a").Append(Tweening.Value(0, 1, 0.1f, _ => { }).OnDone(() => heard += "b"))
            .Gap(0.1f).Call(() => heard += "c")
            .Loops(2).OnDone(() => heard += "!");
        for (var i = 0; i < 60; i++) host.Step(0.01f);
        Assert.Equal("abcabc!", heard);
    }

    [Fact]
    public void A_tween_ends_silently_with_its_target_and_without_it_when_killed()
    {
        var done = 0;
        var item = new SceneObject("a");
        item.MoveTo(new Vector2(5, 0), 0.1f).OnDone(() => done++);
        item.DestroyNow();
        Tweening.Value(0, 1, 0.1f, _ => { }).Id("x").OnDone(() => done += 10);
        Tweens.Kill("x");
        Tweening.Value(0, 1, 0.1f, _ => { }).Id("y").OnDone(() => done += 100);
        Tweens.Kill("y", complete: true);
        host.Run(0.3f);
        Assert.Equal(100, done);
    }

    [Fact]
    public void Time_scale_holds_scaled_tweens_only()
    {
        var item = new SceneObject("a");
        Time.Scale = 0;
        item.MoveXTo(1, 0.1f);
        item.MoveYTo(1, 0.1f).Unscaled();
        host.Run(0.2f);
        Assert.Equal(0, item.Position.X);
        Assert.Equal(1, item.Position.Y);
    }
}
