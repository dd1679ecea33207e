using System.Collections;

namespace Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly Worker worker = new SceneObject("worker").Add<Worker>();
    string heard = "";

    public void Dispose() => host.Dispose();

    sealed class Worker : Component
    {
        public Action? WhenDisabled;
        protected override void OnDisable() => WhenDisabled?.Invoke();
    }

    IEnumerator Count()
    {
        for (var i = 0; ; i++)
        {
            heard += i;
            yield return Wait.Frame;
        }
    }

    [Fact]
    public void Steps_wait_for_what_they_name()
    {
        IEnumerator Inner()
        {
            heard += "b";
            yield return Wait.Frame;
            heard += "c";
        }
        IEnumerator Outer()
        {
            heard += "a";
            yield return Inner();
            yield return Wait.Seconds(0.1f);
            heard += "d";
            yield return worker.Run(Inner());
            heard += "e";
        }
        worker.Run(Outer());
        Assert.Equal("ab", heard);
        host.Step();
        Assert.Equal("abc", heard);
        Time.Scale = 0;
        host.Run(1);
        Assert.Equal("abc", heard);
        Time.Scale = 1;
        host.Run(0.2f);
        Assert.Equal("abcdbce", heard);
    }

    [Fact]
    public void A_routine_begun_in_a_frame_goes_on_in_the_next()
    {
        new SceneObject("asker").Add<Asker>().Asked = () => worker.Run(Count());
        host.Step();
        Assert.Equal("0", heard);
        host.Step();
        Assert.Equal("01", heard);
    }

    sealed class Asker : Component
    {
        public Action? Asked;

        protected override void OnFrame()
        {
            Asked?.Invoke();
            Asked = null;
        }
    }

    public static TheoryData<string> Ends => ["itself", "all", "off", "destroyed", "begun while ending", "failed"];

    [Theory, MemberData(nameof(Ends))]
    public void A_routine_ends_with_its_host_or_when_it_is_stopped(string how)
    {
        Routine routine = null!;
        IEnumerator Steps()
        {
            yield return Wait.Frame;
            if (how == "itself") routine.Stop();
            if (how == "all") worker.StopRoutines();
            if (how == "off") worker.IsOn = false;
            if (how == "destroyed") worker.Owner.DestroyNow();
            if (how == "begun while ending") worker.Owner.ActiveSelf = false;
            if (how == "failed") yield return Wait.Until(() => throw new InvalidOperationException("on purpose"));
            yield return Wait.Frame;
            heard += "too long";
        }
        worker.WhenDisabled = () => worker.Run(Count());
        routine = worker.Run(Steps());
        host.Run(0.2f);
        Assert.True(routine.IsDone);
        Assert.Equal("", heard);
    }
}
