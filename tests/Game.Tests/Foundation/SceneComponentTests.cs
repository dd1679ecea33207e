namespace Game.Tests;

public sealed class SceneComponentTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly SceneObject canvas = UiBuilding.NewCanvas("ui", 0);

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_looping_animation_is_restarted_only_after_another_one_was_played()
    {
        var handle = canvas.Ui("hero").Figure("art/hero/hero").Add<AnimationHandle>();
        handle.PlayAnimation("idle");
        var loop = Current();
        handle.PlayAnimation("idle");
        Assert.Same(loop, Current());
        handle.PlayAnimation("idle", isLoop: false, isLastState: true);
        handle.PlayAnimation("idle");
        Assert.True(Current()!.Loop);
        Assert.NotSame(loop, Current());

        handle.PlayAnimation("no such animation");
        Assert.NotEqual("idle", Current()?.Animation);
        handle.PlayAnimation("wave", isLoop: false);
        host.Run(handle.skeletonAnimation.LengthOf("wave") + 0.1f);
        Assert.NotEqual("wave", Current()?.Animation);

        RigPlayback? Current() => handle.skeletonAnimation.Current();
    }

    [Fact]
    public void A_chain_of_actions_keeps_its_delays_after_one_is_skipped()
    {
        var log = "";
        var chain = canvas.Add(new SequenceAppend
        {
            listAction =
            [
                new() { delay = 1, action = () => log += "a" },
                new() { delay = 2, action = () => log += "b" },
                new() { delay = 3, action = () => log += "c" },
            ],
        });

        host.Run(0.5f);
        chain.NextStepDelay();
        Assert.Equal("a", log);
        host.Run(1.9f);
        Assert.Equal("a", log);
        host.Run(0.2f);
        Assert.Equal("ab", log);
        host.Run(3);
        Assert.Equal("abc", log);
    }

    [Fact]
    public void A_score_popup_that_is_hidden_early_returns_to_its_original_position()
    {
        var score = canvas.Ui("score", 0, 100).Text("Perfect!", color: Color.White);
        score.Add(new ScorePopupTest { scoreText = score.Get<Label>() });
        host.Run(0.5f);
        Assert.NotEqual(100, score.Position.Y);
        score.ActiveSelf = false;
        Assert.Equal(100, score.Position.Y);
        Assert.Equal(Color.White, score.Get<Label>().Tint);
    }

    [Theory]
    [InlineData(0.5f, 0.5f, 1, true)]
    [InlineData(0.05f, 0.05f, 1, false)]
    [InlineData(0.8f, 0.5f, 0.5f, false)]
    [InlineData(0.3f, 0.5f, 0.5f, true)]
    public void An_image_can_be_tapped_only_where_it_is_visible(float x, float y, float fill, bool expected)
    {
        canvas.Ui("star", width: 400, height: 400).Add(new UIImage
        {
            sprite = Assets.Sprite("art/ui/icon-star"),
            fillAmount = fill,
            alphaHitTestMinimumThreshold = 0.5f,
        });
        Assert.Equal(expected ? "star" : null, Pointers.ObjectAt(Canvas.ToScreen(new Vector2(x - 0.5f, y - 0.5f) * 400))?.Name);
    }

    [Theory]
    [InlineData(UIImage.FillDirection.Right, -10, 10)]
    [InlineData(UIImage.FillDirection.Left, 10, -10)]
    public void A_partly_filled_bar_has_a_straight_end(UIImage.FillDirection fill, float filledX, float emptyX)
    {
        canvas.Ui("bar", 0, 0, 400, 60).Add(new UIImage
        {
            sprite = Assets.Sprite("art/ui/bar-fill-lemon"),
            fillAmount = 0.5f,
            fillDirection = fill,
        });
        using var screenshot = SkiaSharp.SKBitmap.Decode(host.TakeScreenshot());
        Assert.True(IsBright(filledX, 0));
        Assert.True(IsBright(filledX, -24));
        Assert.False(IsBright(emptyX, 0));

        // The screenshot has half the size of the canvas.
        bool IsBright(float x, float y) => screenshot.GetPixel((int)((x + 540) / 2), (int)((960 - y) / 2)).Red > 128;
    }

    [Theory]
    [InlineData(StackLayout.Grid, 1, 100, 250)]
    [InlineData(StackLayout.Down, 0, 100, 250)]
    [InlineData(StackLayout.Across, 0, 280, 100)]
    public void A_list_is_as_long_as_its_single_row_or_column(StackLayout layout, int columns, float width, float height)
    {
        var list = canvas.Ui("list", width: 100, height: 100);
        list.Add(new Stack { Layout = layout, Columns = columns, Cell = new Vector2(80), Gap = new Vector2(5) });
        for (var i = 0; i < 3; i++) list.Ui($"item {i}");
        list.Add<AutoAdjustGridLayout>();
        host.Step();
        Assert.Equal(new Vector2(width, height), list.Rect.SizeDelta);
    }

    [Fact]
    public void A_carousel_snaps_to_an_item()
    {
        var window = canvas.Ui("carousel", 0, 300, 400, 200);
        var stage = window.Scrolled(horizontal: true).Row(padding: new Border(100, 0, 100, 0), fit: true);
        for (var i = 0; i < 5; i++) stage.Ui($"item {i}", width: 200, height: 200);
        var scroll = window.Get<ScrollView>();
        stage.Add(new ButtonSwipeEffect { scrollbar = scroll });
        host.Run(0.5f);
        host.Drag(new Vector2(150, 300), new Vector2(-180, 300), 0.6f);
        host.Run(4);
        Assert.Equal(MathF.Round(scroll.ScrollPosition.X * 4), scroll.ScrollPosition.X * 4, 0.05f);
        Assert.Single(stage.Children, c => c.LocalScale.X > 0.99f);
    }

    [Fact]
    public void An_infinite_row_never_ends()
    {
        var band = canvas.Ui("endless", 0, -300, 500, 100);
        var row = band.Scrolled(horizontal: true).Row(fit: true);
        SceneObject[] items = [.. Enumerable.Range(0, 3).Select(i => row.Ui($"face {i}", width: 200, height: 100))];
        band.Add(new InfiniteScroll { scrollRect = band.Get<ScrollView>(), itemList = items });
        host.Run(0.2f);
        Assert.Equal(-150, items[0].Position.X, 1);
        for (var i = 0; i < 12; i++)
        {
            var start = i % 4 < 2 ? 200 : -200;
            host.Drag(new Vector2(start, -300), new Vector2(-start, -300), 0.1f);
            var visible = row.Rect.Local.Transform(row.WorldMatrix);
            Assert.True(visible.X <= -249 && visible.Right >= 249);
        }
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0.4f, 0.4f, true)]
    [InlineData(0.6f, 0.6f, false)]
    [InlineData(-1.1f, 0, false)]
    public void A_diamond_contains_only_points_inside_its_edges(float x, float y, bool expected) =>
        Assert.Equal(expected, new Quadrangle(Vector2.Zero).IsContains(new Vector2(x, y)));

    [Fact]
    public void Fields_are_found_and_filled_by_type()
    {
        var fields = ReflectionUtils.GetAllFields(typeof(Derived)).Where(f => f.Name == "shared").ToList();
        Assert.Equal([typeof(Derived), typeof(Base)], fields.Select(f => f.DeclaringType));
        var item = canvas.Ui("tap").OnTap(() => { });
        var owner = new Derived();
        CastTypeUI.FindObjAndSetValue(item.Get<Button>(), typeof(Derived).GetField("button")!, owner);
        Assert.Same(item.GetOrNull<Button>(), owner.button);
        Assert.Same(item, CastTypeUI.CastType(owner.button));
        Assert.Null(CastTypeUI.CastType(owner));
    }

    [Fact]
    public void The_gallery_opens_without_warnings()
    {
        var warnings = new List<string>();
        GalleryScene.Register();
        Log.Written += OnLogWritten;
        Scenes.Load(GalleryScene.Name);
        host.Run(1);
        host.Tap("Stars");
        host.Run(3);
        host.Tap("Window");
        host.Run(1);
        Assert.Equal("Jackpot!", Scenes.Find<GoldenText>()!.txtMask.Text);
        Log.Written -= OnLogWritten;
        Assert.Empty(warnings);

        void OnLogWritten(string level, string text)
        {
            if (level != "info") warnings.Add(text);
        }
    }

    class Base
    {
        protected int shared = 2;
        public int Shared => shared;
    }

    sealed class Derived : Base
    {
        new readonly int shared = 1;
        public Button? button = null;
        public int Own => shared;
    }
}
