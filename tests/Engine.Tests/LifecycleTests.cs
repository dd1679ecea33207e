namespace Engine.Tests;

public sealed class LifecycleTests : IDisposable
{
    static readonly List<string> heard = [];
    readonly HeadlessHost host = new();

    public LifecycleTests() => heard.Clear();

    public void Dispose() => host.Dispose();

    sealed class Witness : Component
    {
        string Name => Owner.Name;
        protected override void OnCreate() => heard.Add($"{Name} create");
        protected override void OnEnable() => heard.Add($"{Name} enable");
        protected override void OnStart() => heard.Add($"{Name} start");
        protected override void OnFixedStep() => heard.Add($"{Name} fixed");
        protected override void OnFrame() => heard.Add($"{Name} frame");
        protected override void OnLateFrame() => heard.Add($"{Name} late");
        protected override void OnDisable() => heard.Add($"{Name} disable");
        protected override void OnDestroy() => heard.Add($"{Name} destroy");
    }

    [Fact]
    public void All_objects_are_created_before_any_is_started()
    {
        var root = SceneObject.Build("a", null, a =>
        {
            a.Add<Witness>();
            new SceneObject("b", a).Add<Witness>();
        });
        host.Step(0.02f);
        root.Destroy();
        host.Step(0.001f);

        Assert.Equal(["a create", "b create", "a enable", "b enable", "a start", "b start", "a fixed", "b fixed",
            "a frame", "b frame", "a late", "b late", "a frame", "b frame", "a late", "b late",
            "a disable", "b disable", "b destroy", "a destroy"], heard);
        Assert.False(root.Exists());
    }

    [Fact]
    public void An_inactive_object_waits_with_its_life_until_it_is_active()
    {
        var root = SceneObject.Build("a", null, a => { a.ActiveSelf = false; a.Add<Witness>(); });
        host.Step();
        Assert.Empty(heard);
        root.ActiveSelf = true;
        Assert.Equal(["a create", "a enable"], heard);
        root.ActiveSelf = false;
        root.ActiveSelf = true;
        Assert.Equal(["a create", "a enable", "a disable", "a enable"], heard);
    }

    sealed class OneTooMany : Component
    {
        protected override void OnCreate() => Owner.Parent!.Destroy();
        protected override void OnStart() => heard.Add("started");
    }

    [Fact]
    public void What_ends_itself_while_it_is_created_is_never_started()
    {
        new SceneObject("child", new SceneObject("a")).Add<OneTooMany>();
        host.Step();
        Assert.Empty(heard);
    }

    sealed class Failing : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("on purpose");
    }

    [Fact]
    public void A_failing_component_is_logged_with_its_path_and_stops_no_other()
    {
        var lines = new List<string>();
        void Hear(string level, string text) => lines.Add(text);
        Log.Written += Hear;
        new SceneObject("bad").Add<Failing>();
        new SceneObject("good").Add<Witness>();
        host.Step(0.001f);
        Log.Written -= Hear;
        Assert.Contains("good frame", heard);
        Assert.Contains(lines, l => l.Contains("bad:Failing"));
    }
}
