using System.Collections;

namespace Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly Worker worker = new SceneObject("worker").Add<Worker>();
    string log = "";

    public void Dispose() => host.Dispose();

    IEnumerator Count()
    {
        for (var i = 0; ; i++)
        {
            log += i;
            yield return Wait.Frame;
        }
    }

    [Fact]
    public void A_routine_waits_for_whatever_it_yields()
    {
        IEnumerator Inner()
        {
            log += "b";
            yield return Wait.Frame;
            log += "c";
        }
        IEnumerator Outer()
        {
            log += "a";
            yield return Inner();
            yield return Wait.Seconds(0.1f);
            log += "d";
            yield return worker.Run(Inner());
            log += "e";
        }
        worker.Run(Outer());
        Assert.Equal("ab", log);
        host.Step();
        Assert.Equal("abc", log);
        Time.Scale = 0;
        host.Run(1);
        Assert.Equal("abc", log);
        Time.Scale = 1;
        host.Run(0.2f);
        Assert.Equal("abcdbce", log);
    }

    [Fact]
    public void Only_an_unscaled_delay_ends_while_game_time_is_stopped()
    {
        Time.Scale = 0;
        worker.After(0.1f, () => log += "scaled");
        worker.After(0.1f, () => log += "unscaled ", unscaled: true);
        host.Run(1);
        Assert.Equal("unscaled ", log);
        Time.Scale = 1;
        host.Run(0.2f);
        Assert.Equal("unscaled scaled", log);
    }

    [Fact]
    public void A_routine_started_in_one_frame_continues_in_the_next()
    {
        new SceneObject("asker").Add<FrameRunner>().NextFrame = () => worker.Run(Count());
        host.Step();
        Assert.Equal("0", log);
        host.Step();
        Assert.Equal("01", log);
    }

    [Theory]
    [InlineData("itself")]
    [InlineData("all")]
    [InlineData("off")]
    [InlineData("destroyed")]
    [InlineData("begun while ending")]
    [InlineData("failed")]
    public void A_routine_ends_when_it_is_stopped_or_fails_or_its_component_is_disabled(string reason)
    {
        Routine routine = null!;
        IEnumerator Steps()
        {
            yield return Wait.Frame;
            if (reason == "itself") routine.Stop();
            if (reason == "all") worker.StopRoutines();
            if (reason == "off") worker.IsOn = false;
            if (reason == "destroyed") worker.Owner.DestroyNow();
            if (reason == "begun while ending") worker.Owner.ActiveSelf = false;
            if (reason == "failed") yield return Wait.Until(() => throw new InvalidOperationException("on purpose"));
            yield return Wait.Frame;
            log += "too long";
        }
        worker.WhenDisabled = () => worker.Run(Count());
        routine = worker.Run(Steps());
        host.Run(0.2f);
        Assert.True(routine.IsDone);
        Assert.Equal("", log);
    }

    sealed class Worker : Component
    {
        public Action? WhenDisabled;
        protected override void OnDisable() => WhenDisabled?.Invoke();
    }

    sealed class FrameRunner : Component
    {
        public Action? NextFrame;

        protected override void OnFrame()
        {
            NextFrame?.Invoke();
            NextFrame = null;
        }
    }
}
