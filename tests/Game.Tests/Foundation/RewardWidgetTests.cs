using duzero.sdk;

namespace Game.Tests;

public sealed class RewardWidgetTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly SceneObject canvas = UiBuilding.NewCanvas("ui", 0);

    public void Dispose() => host.Dispose();

    static DataResource Entry(RES_type type, int amount = 1) => new(new(type), amount);

    [Theory]
    [InlineData(0, "")]
    [InlineData(7, "x7")]
    [InlineData(12500, "x12,500")]
    public void An_entry_shows_its_icon_and_amount(int amount, string expected)
    {
        var tapped = false;
        var widget = canvas.AddResUI("entry");
        widget.Init(null);
        Assert.Null(widget.GetVisual());
        widget.Init(Entry(RES_type.TICKET, amount), () => tapped = true);
        Assert.Equal(expected, widget.GetVisual()!.TextValue!.Text);
        Assert.Equal("art/ui/icon-ticket", widget.GetVisual()!.Icon!.Sprite!.Path);
        host.Step();
        host.Tap("entry");
        Assert.True(tapped);
    }

    [Fact]
    public void A_row_filters_reveals_and_reuses_its_widgets()
    {
        var row = canvas.AddListResUI("row");
        int VisibleCount() => row.ListRes.Count(r => r.Owner.ActiveSelf);
        DataResource[] items = [Entry(RES_type.GOLD), Entry(RES_type.TICKET), Entry(RES_type.STAR), Entry(RES_type.HEART)];
        row.Init(items, isAnim: true);
        Assert.Equal(1, VisibleCount());
        host.Run(0.35f);
        Assert.Equal(3, VisibleCount());
        host.Run(0.15f);
        Assert.Equal(4, VisibleCount());

        canvas.ActiveSelf = false;
        row.Init(items, isAnim: true);
        host.Step();
        canvas.ActiveSelf = true;
        host.Run(0.5f);
        Assert.Equal(4, VisibleCount());

        row.onlyType = [RES_type.TICKET];
        row.isOffOnNotData = true;
        row.Init(items);
        Assert.Equal(1, VisibleCount());
        Assert.Equal(4, row.ListRes.Count);
        row.Init([Entry(RES_type.GOLD)]);
        Assert.False(row.Owner.ActiveSelf);
    }

    [Fact]
    public void A_preview_stays_within_the_screen_and_closes_at_the_next_tap()
    {
        var box = canvas.Ui("box", 480, 0);
        var preview = canvas.AddGroupResUI();
        preview.SetAnchorPreview(box);
        preview.Initialized([Entry(RES_type.GOLD), Entry(RES_type.TICKET), Entry(RES_type.STAR), Entry(RES_type.HEART)]);
        host.Run(0.5f);
        var row = preview.listResUI.Owner;
        Assert.InRange(row.Rect.Local.Transform(row.WorldMatrix).Right, 400, 540);
        Assert.Equal(480, preview.arrow.Position.X, 1);
        host.Tap(new Vector2(0, -500));
        Assert.False(preview.holder.ActiveSelf);
    }
}
