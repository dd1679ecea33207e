using pimbrelController;
using PimrbelTutorial;

namespace Game.Tests;

public sealed class HeroTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_chapter_remembers_its_heros_animation_until_the_next_begins()
    {
        var heroes = Enumerable.Range(0, 2)
            .Select(static i => new SceneObject($"Hero{i}").Add(new RigRenderer { Figure = "art/hero/hero" })).ToList();
        var switcher = new SceneObject("Switcher").Add(new PimbrelController
        {
            _listAnimationPimbrel = heroes,
            _listID = [new(), new() { NameAndIDAnimation = [new() { id = "gate", nameAnimation = "wave" }] }],
        });

        switcher.Init(1);
        Assert.Equal("Null", switcher.Id);
        Assert.Equal(1, switcher.CurrentIndex);
        switcher.CheckChangeDataAnimation("nothing");
        Assert.Equal("Null", switcher.Id);
        switcher.CheckChangeDataAnimation("gate");
        Assert.False(heroes[0].Owner.ActiveSelf);
        Assert.True(heroes[1].Owner.ActiveSelf);
        Assert.Equal("wave", heroes[1].Current()!.Animation);

        switcher.Init(1);
        Assert.Equal("gate", switcher.Id);
        switcher.Init(0);
        Assert.Equal("Null", switcher.Id);
    }

    [Fact]
    public void A_part_of_a_scene_fades_in_with_its_children()
    {
        var root = new SceneObject("Chapter");
        var house = new SceneObject("House", root);
        var door = new SceneObject("Door", house);
        var renderer = door.Add<SpriteRenderer>();
        var tree = new SceneObject("Tree", root);
        new SceneObject("Reveal").Add(new LoadingProssection { Chapter = root }).RebuildTheChapter(1);
        Assert.True(house.IsActive);
        Assert.True(door.IsActive);
        Assert.False(tree.IsActive);
        host.Run(0.5f);
        Assert.InRange(renderer.Tint.A, 0.1f, 0.9f);
        host.Run(0.6f);
        Assert.Equal(1, renderer.Tint.A);
    }

    [Fact]
    public void The_stork_drops_its_gift_halfway()
    {
        static SceneObject At(float x) => new($"At{x}") { Position = new Vector2(x, 0) };
        var nest = At(9);
        var stork = new SceneObject("Stork");
        var gift = new SceneObject("Gift", stork);
        stork.Add(new StorkMove { pointA = At(-4), pointB = At(0), pointC = At(4), newParent = nest });
        host.Run(2.2f);
        Assert.Equal(0, MathF.Round(stork.Position.X, 2));
        Assert.Equal(stork, gift.Parent);
        host.Run(2.5f);
        Assert.Equal(4, MathF.Round(stork.Position.X, 2));
        Assert.Equal(nest, gift.Parent);
        Assert.Equal(0, MathF.Round(gift.Position.X, 2));
    }
}
