using SkiaSharp;

namespace Engine.Tests;

public sealed class AllocationTests
{
    [Fact]
    public void An_animated_screen_allocates_nothing_per_frame()
    {
        using var host = new HeadlessHost();
        var painter = new RecordingPainter();
        UiBuilding.NewCanvas("ui", 0, c =>
        {
            var rows = c.Ui("list", width: 600, height: 900).Scrolled().Column(10, fit: true);
            for (var i = 0; i < 30; i++) rows.Ui("row", width: 500, height: 100).Picture("art/ui/card").Text("Row", 40).OnTap(() => { });
            c.Ui("bar").Bar("art/ui/bar-fill-leaf", default).Value = 0.5f;
            c.Ui("fx").Add(new Particles { Rate = 100, Loop = true, PlayOnEnable = true, Sprites = [Assets.Sprite("art/ui/fx-sparkle")] });
        });
        new SceneObject("hero").Add(new RigRenderer { Figure = "art/hero/hero" }).Play("idle", loop: true);
        new SceneObject("wall") { Position = new Vector2(0, 3) }.Add<BoxCollider>();
        var renderers = Scenes.FindAll<Renderer>();

        void Frame()
        {
            Input.FingerMove(0, Canvas.ToScreen(new Vector2(0, Time.Frame % 60 * 10)));
            host.Step();
            Physics.Ray(Vector2.Zero, Vector2.UnitY);
            painter.Drawn.Clear();
            foreach (var renderer in renderers) renderer.Draw(painter);
        }

        Input.FingerDown(0, Canvas.ToScreen(Vector2.Zero));
        AssertAllocatesNothing(Frame);
    }

    [Fact]
    public void Drawing_lines_and_polygons_allocates_nothing()
    {
        using var host = new HeadlessHost();
        using var painter = new CanvasPainter(null);
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        var canvas = surface.Canvas;
        Vector2[] points = [new(10, 10), new(90, 20), new(50, 80)];

        void Frame()
        {
            painter.Begin(canvas, 1);
            painter.Polygon(points, Color.Bytes(255, 0, 0));
            painter.Line(points, 3, Color.White);
            painter.End();
        }

        AssertAllocatesNothing(Frame);
        using var bitmap = SKBitmap.FromImage(surface.Snapshot());
        Assert.Equal("#ffff0000", bitmap.GetPixel(50, 40).ToString());
        Assert.Equal("#ffffffff", bitmap.GetPixel(50, 15).ToString());
        Assert.Equal("#00000000", bitmap.GetPixel(20, 80).ToString());
    }

    /// <summary>Asserts that frames allocate nothing once everything is loaded. The limit is less than one object per frame.</summary>
    static void AssertAllocatesNothing(Action frame)
    {
        for (var i = 0; i < 200; i++) frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) frame();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }
}
