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
    public void Work_from_another_thread_meets_no_scene_that_has_not_started()
    {
        Scenes.Register("next", static () =>
        {
            new SceneObject("thing").Add<Witness>();
            MainThread.Post(static () => heard.Add("answer"));
        });
        Scenes.LoadInBackground("next").WaitForAssets();
        host.Run(0.1f);
        Assert.Equal(["thing create", "thing enable", "thing start", "answer"], heard.Take(4));
    }

    [Fact]
    public void A_held_world_stands_still_with_all_that_it_has_begun_while_the_rest_goes_on()
    {
        var world = new SceneObject("world");
        new SceneObject("thing", world).Add<Witness>();
        var menu = new SceneObject("menu").Add<Witness>();
        host.Step();
        Tweening.Call(0.1f, static () => heard.Add("verdict"), world).Unscaled();
        Tweening.Call(0.1f, static () => heard.Add("shown"), menu).Unscaled();
        heard.Clear();
        MainLoop.Held = world;
        host.Run(0.5f);
        Assert.Equal(0, Time.Delta);
        Assert.DoesNotContain(heard, static what => what.StartsWith("thing") || what == "verdict");
        Assert.Contains("menu frame", heard);
        Assert.Contains("shown", heard);

        world.Destroy();
        host.Run(0.1f);
        Assert.True(Time.Delta > 0);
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
    public void What_is_made_at_a_frames_end_starts_before_it_is_seen()
    {
        Tweening.Call(0.01f, () => new SceneObject("a").Add<Witness>());
        host.Step();
        Assert.Equal(["a create", "a enable", "a start", "a late"], heard);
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

    sealed class Acting : Component
    {
        public Action<Acting>? Enabled;
        public Action? Ended;
        protected override void OnEnable() => Enabled?.Invoke(this);
        protected override void OnFrame() => heard.Add("acting frame");
        protected override void OnDestroy() => Ended?.Invoke();
    }

    [Fact]
    public void Ends_within_ends_happen_once()
    {
        var root = new SceneObject("root");
        var children = Enumerable.Range(0, 4).Select(i => new SceneObject("c" + i, root)).ToList();
        foreach (var child in children) child.Add<Witness>();
        children[3].Add<Acting>().Ended = () =>
        {
            children[0].DestroyNow();
            children[1].DestroyNow();
            root.DestroyNow();
        };
        heard.Clear();
        root.DestroyNow();
        Assert.Equal(["c0 destroy", "c1 destroy", "c2 destroy", "c3 destroy"], heard.Where(h => h.EndsWith("destroy")).Order());
    }

    [Fact]
    public void Nothing_comes_to_life_on_a_destroyed_object()
    {
        var dead = new SceneObject("dead");
        dead.DestroyNow();
        dead.Add<Witness>();
        new SceneObject("late", dead).Add<Witness>();
        dead.Parent = new SceneObject("living");
        host.Step();
        Assert.Empty(heard);
    }

    [Fact]
    public void A_component_switched_off_and_on_while_it_is_enabled_gets_each_frame_once()
    {
        new SceneObject("a").Add<Acting>(a => a.Enabled = own =>
        {
            own.Enabled = null;
            own.IsOn = false;
            own.IsOn = true;
        });
        host.Step(0.001f);
        Assert.Equal(["acting frame"], heard);
    }

    [Fact]
    public void What_moves_below_another_while_its_scene_is_built_comes_to_life_with_it()
    {
        Scenes.Build(() =>
        {
            var child = new SceneObject("child");
            child.Add<Witness>();
            child.Parent = new SceneObject("parent");
            Assert.Empty(heard);
        });
        Assert.Equal(["child create", "child enable"], heard);
    }

    [Fact]
    public void The_main_camera_is_never_a_destroyed_one()
    {
        var (first, second) = (new SceneObject("first").Add<Camera>(), new SceneObject("second").Add<Camera>(c => c.Order = 1));
        Assert.Same(first, Camera.Main);
        first.Owner.DestroyNow();
        Assert.Same(second, Camera.Main);
        second.DestroyComponent();
        Assert.Null(Camera.Main);
    }
}
