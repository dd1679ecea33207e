namespace Engine.Tests;

public sealed class CloningTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    static Row BuildRow()
    {
        var ui = UiBuilding.NewCanvas("ui", 0, c =>
        {
            var item = c.Ui("row", 10, 20, 300, 100, anchor: new Vector2(0, 1));
            item.Rect.AnchorMax = Vector2.One;
            item.LocalScale = new Vector2(2);
            var icon = item.Ui("icon", -50).Picture("art/ui/icon-star");
            var text = item.Ui("text").Text("Hello", 30);
            item.Ui("hidden").ActiveSelf = false;
            item.OnTap(() => { });
            item.Add(new Row
            {
                Number = 7,
                Icon = icon,
                Outside = c,
                Images = [icon.Get<Image>()],
                Labels = { text.Get<Label>() },
                Chosen = () => { },
            });
        });
        return ui.Get("row").Get<Row>();
    }

    [Fact]
    public void A_copy_equals_its_original_and_refers_to_its_own_parts()
    {
        var row = BuildRow();
        host.Step();
        var copy = row.Owner.Clone(row.Owner.Parent);
        host.Step();

        var copiedRow = copy.Get<Row>();
        Assert.Equal("row", copy.Name);
        Assert.Equal(7, copiedRow.Number);
        Assert.Same(row.Outside, copiedRow.Outside);
        Assert.Equal(1, copiedRow.Started);
        Assert.Equal(1, row.Started);
        Assert.Same(copy.Find("icon"), copiedRow.Icon);
        Assert.Same(copy.Get("icon").GetOrNull<Image>(), copiedRow.Images.Single());
        Assert.Same(copy.Get("text").GetOrNull<Label>(), copiedRow.Labels.Single());
        Assert.Same(row.Icon!.Get<Image>().Sprite, copiedRow.Icon!.Get<Image>().Sprite);
        Assert.Equal("Hello", copiedRow.Labels[0].Text);
        Assert.Equal(row.Owner.WorldMatrix, copy.WorldMatrix);
        Assert.Equal(row.Owner.Rect.Local, copy.Rect.Local);
        Assert.False(copy.Get("hidden").IsActive);
        Assert.Equal([1, 2], copiedRow.Common);
    }

    [Fact]
    public void Listeners_are_copied_only_on_request_and_then_act_on_the_copy()
    {
        var row = BuildRow();
        var copy = row.Owner.Clone();
        Assert.Null(copy.Get<Row>().Chosen);
        Assert.Null(copy.Get<Button>().Clicked);
        row.Chosen = row.Count;
        copy = row.Owner.Clone(withListeners: true);
        copy.Get<Row>().Chosen!();
        Assert.Equal(8, copy.Get<Row>().Number);
        Assert.Equal(7, row.Number);
    }

    sealed class Row : Component
    {
        public static readonly List<int> SharedNumbers = [1, 2];

        public int Number;
        public SceneObject? Icon;
        public SceneObject? Outside;
        int started;

        public List<Label> Labels { get; } = [];
        public Image[] Images { get; set; } = [];

        /// <summary>A list that all rows share; filling it from itself would empty it.</summary>
        public List<int> Common => SharedNumbers;

        public Action? Chosen { get; set; }
        public int Started => started;
        public void Count() => Number++;
        protected override void OnStart() => started++;
    }
}
