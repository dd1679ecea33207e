namespace Game.Tests;

public sealed class SingletonTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> errors = [];

    public SingletonTests() => Log.Written += OnLogWritten;

    public void Dispose()
    {
        Log.Written -= OnLogWritten;
        host.Dispose();
    }

    void OnLogWritten(string level, string text)
    {
        if (level == "error") errors.Add(text);
    }

    static T New<T>(SceneObject? parent = null) where T : Component, new() => new SceneObject(typeof(T).Name, parent).Add<T>();

    [Fact]
    public void The_first_instance_is_used_until_it_is_destroyed()
    {
        Assert.Null(First.Instance);
        Assert.Empty(errors);
        var first = New<First>();
        var second = New<First>();
        Assert.Same(first, First.Instance);
        Assert.Equal(["Ey to much instance mateeeeeee: First"], errors);
        first.Owner.DestroyNow();
        Assert.Same(second, First.Instance);
    }

    [Fact]
    public void The_newest_instance_is_used_and_a_missing_one_is_logged()
    {
        Assert.Null(Newest.Instance);
        Assert.Equal(["Instance doesn't exist"], errors);
        var first = New<Newest>();
        var second = New<Newest>();
        Assert.Same(second, Newest.Instance);
        second.Owner.DestroyNow();
        Assert.Same(first, Newest.Instance);
    }

    [Fact]
    public void Some_singletons_are_created_on_first_use()
    {
        Scenes.Register("next", () => { });
        var made = Made.Instance;
        var placed = New<Lasting>();
        var lasting = Lasting.Instance;
        Assert.Equal("Made", made.Owner.Name);
        Assert.Equal("LastingDDOL", lasting.Owner.Name);
        Assert.NotSame(placed, lasting);
        New<Made>();
        Assert.Same(made, Made.Instance);

        Scenes.Load("next");
        Assert.Same(lasting, Lasting.Instance);
        Assert.NotSame(made, Made.Instance);
        Assert.Same(Plain.Instance, Plain.Instance);
    }

    [Fact]
    public void A_second_instance_destroys_itself_while_the_first_exists()
    {
        Scenes.Register("next", () => { });
        var first = New<Only>();
        var second = New<Only>();
        host.Step();
        Assert.False(second.Exists());
        Scenes.Load("next");
        Assert.Same(first, Only.Instance);

        first.Owner.DestroyNow();
        var third = New<Only>(new SceneObject("parent"));
        Assert.Same(third, Only.Instance);
    }

    sealed class First : Singleton<First>;
    sealed class Newest : master.Singleton<Newest>;
    sealed class Made : master.SingletonAutoCreate<Made>;
    sealed class Lasting : master.SingletonDDOLAutoCreate<Lasting>;
    sealed class Only : master.SingletonDDOL<Only>;
    sealed class Plain : SingletonObj<Plain>;
}
