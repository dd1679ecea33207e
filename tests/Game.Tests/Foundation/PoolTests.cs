using master;

namespace Game.Tests;

public sealed class PoolTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    static Bubble Template() => new SceneObject("bubble").Add<Bubble>();

    [Fact]
    public void A_pool_reuses_the_longest_idle_copy_and_ignores_a_second_return()
    {
        var pool = new SceneObject("pool").Add(new Bubbles { template = Template() });
        var parent = new SceneObject("parent");
        var first = pool.GetPoolObject(parent);
        var second = pool.GetPoolObject();
        Assert.Equal(parent, first.Owner.Parent);
        Assert.Equal(pool.Owner, second.Owner.Parent);
        pool.Remove(first);
        pool.Remove(first);
        pool.Remove(second, parent);
        Assert.False(first.Owner.IsActive);
        Assert.Same(first, pool.GetPoolObject());
        Assert.Same(second, pool.GetPoolObject());
        Assert.NotSame(first, pool.GetPoolObject());
        Assert.True(first.Owner.IsActive);

        pool.Remove(second);
        second.Owner.Destroy();
        host.Step();
        Assert.NotSame(second, pool.GetPoolObject());
    }

    [Fact]
    public void Copies_keep_the_tap_handlers_of_their_template()
    {
        var taps = 0;
        var canvas = UiBuilding.NewCanvas("ui", 0);
        var template = canvas.Ui("bubble", width: 100, height: 100).Picture("art/ui/icon-star").OnTap(() => taps++).Add<Bubble>();
        MasterHelper.InitListObj(1, template, null, canvas, (view, _) =>
        {
            view.Owner.Name = "row";
            view.Owner.ActiveSelf = true;
        });

        var pool = canvas.Ui("pool").Add(new Bubbles { template = template });
        var copy = pool.GetPoolObject().Owner;
        copy.Name = "pooled";
        copy.ActiveSelf = true;
        copy.Rect.AnchoredPosition = new Vector2(300, 0);

        host.Step();
        host.Tap("row");
        host.Tap("pooled");
        Assert.Equal(2, taps);
    }

    [Theory]
    [InlineData(2, true, 5)]
    [InlineData(8, true, 3)]
    [InlineData(8, false, 8)]
    public void A_reset_refills_a_small_pool_and_can_shrink_a_large_one(int idle, bool toDefault, int expected)
    {
        var pool = new SceneObject("pool").Add(new Bubbles { template = Template(), limit = 5, numOfInit = 3 });
        var all = Enumerable.Range(0, idle).Select(_ => pool.GetPoolObject()).ToList();
        all.ForEach(pool.Remove);
        pool.ResetPool(toDefault);
        host.Step();
        Assert.Equal(expected, pool.Owner.Children.Count);
    }

    [Fact]
    public void A_named_pool_finds_its_templates_by_name_and_takes_copies_back_after_a_delay()
    {
        var copy = FactoryObject.Spawn<Bubble>("fx", Template().Owner, new Vector2(3, 4))!;
        Assert.Equal(new Vector2(3, 4), copy.Owner.Position);
        FactoryObject.Despawn("fx", copy, 0.1f);
        Assert.NotSame(copy, FactoryObject.Spawn<Bubble>("fx", "bubble"));
        host.Run(0.2f);
        Assert.Same(copy, FactoryObject.Spawn<Bubble>("fx", "bubble"));
        Assert.Null(FactoryObject.Spawn<Bubble>("fx", "unknown"));
    }

    [Theory]
    [InlineData(0, "a")]
    [InlineData(0.25f, "a")]
    [InlineData(0.26f, "c")]
    [InlineData(1, "c")]
    public void Heavier_items_are_more_likely(float fraction, string expected)
    {
        var list = new WeightedRandomList<string>();
        Assert.Null(list.GetRandom());
        list.Add("a", 1);
        list.Add("b", 0);
        list.Add("c", 3);
        Assert.Equal(expected, list.At(fraction));
        Assert.Contains(list.GetRandom(), new[] { "a", "c" });
    }

    sealed class Bubble : Component;
    sealed class Bubbles : PoolT<Bubble>;
}
