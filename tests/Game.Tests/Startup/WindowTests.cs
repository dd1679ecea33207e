namespace Game.Tests;

public sealed class WindowTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    WindowAnimator Open(bool masked, Action<WindowAnimator>? configure = null)
    {
        var canvas = UiBuilding.NewCanvas("ui", 0, canvas => canvas.Ui("window", y: 100).With(window =>
        {
            var mask = window.Ui("mask");
            mask.Add<Mask>();
            var cover = mask.Ui("cover").Picture("art/ui/panel-cream").Get<Image>();
            var contents = window.Ui("contents");
            window.Add<WindowAnimator>(w =>
            {
                if (masked)
                {
                    w.mask = mask;
                    w.maskChild = cover;
                }
                w.contents = contents;
                configure?.Invoke(w);
            });
        }));
        return canvas.Get("window").Get<WindowAnimator>();
    }

    [Theory]
    [InlineData(false, false, 0.25f)]
    [InlineData(true, false, 0.125f)]
    [InlineData(false, true, 0.5f)]
    [InlineData(true, true, 0.25f)]
    public void A_mask_reveals_the_window_even_while_the_game_is_paused(bool doubleSpeed, bool halfSpeed, float seconds)
    {
        Time.Scale = 0;
        var window = Open(masked: true, w =>
        {
            w.doubleSpeed = doubleSpeed;
            w.halfSpeed = halfSpeed;
        });
        host.Run(seconds - 0.05f);
        Assert.False(window.contents!.IsActive);
        host.Run(0.1f);
        Assert.True(window.contents.IsActive);
        host.Run(0.3f);
        Assert.Equal(100, window.Owner.Rect.AnchoredPosition.Y);
        Assert.False(window.maskChild!.IsOn);
    }

    [Fact]
    public void A_window_with_a_mask_can_be_moved_and_closed()
    {
        var window = Open(masked: true);
        host.Run(1);
        Assert.Equal(100, window.moveWindowAndReturnOriginalPos(new(0, 40)).Y);
        window.refreshAnimation();
        host.Run(1);
        Assert.Equal(40, window.Owner.Rect.AnchoredPosition.Y);
        window.closeWithMask(0);
        host.Run(0.3f);
        Assert.True(window.Owner.IsActive);
        host.Run(0.2f);
        Assert.False(window.Owner.IsActive);
    }

    [Fact]
    public void A_window_without_a_mask_grows_after_its_delay_and_its_contents_can_shake()
    {
        var window = Open(masked: false, w => w.openDelay = 0.2f);
        host.Run(0.1f);
        Assert.Equal(0.01f, window.Owner.LocalScale.X);
        host.Run(0.6f);
        Assert.Equal(1, window.Owner.LocalScale.X);

        window.bounceOnDamage();
        host.Run(0.05f);
        Assert.NotEqual(0, window.contents!.LocalPosition.Y);
        host.Run(0.5f);
        Assert.Equal(0, window.contents.LocalPosition.Y);
    }

    [Theory]
    [InlineData(true, 2320 / 2400f)]
    [InlineData(false, 1)]
    public void Only_a_safe_panel_stays_below_the_area_that_the_device_covers(bool isSafe, float top)
    {
        Screen.TopInset = 80 * Screen.Height / 2400;
        var panel = UiBuilding.NewCanvas("ui", 0).UiFill("panel");
        panel.Add(new CanvasPropertyOverrider { isSafeCanvas = isSafe });
        host.Step();
        Assert.Equal(top, panel.Rect.AnchorMax.Y, 4);
    }

    [Fact]
    public void The_displayed_frame_time_settles()
    {
        new SceneObject("tools").Add<FPSController>();
        host.Run(2);
        Assert.Equal("16.7 ms (60 fps)", Scenes.FindObject("FrameTime/Text")!.Get<Label>().Text);
    }
}
