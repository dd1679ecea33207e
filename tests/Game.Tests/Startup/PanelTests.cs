using GamePlugins;
using Startup;

namespace Game.Tests;

public sealed class PanelTests : IDisposable
{
    readonly HeadlessHost host = new();

    public PanelTests() => PanelLayers.Register();

    static SceneObject Layer => PopupManager.Instance.parent;

    /// <summary>Names of the visible objects, from back to front.</summary>
    static string VisibleNames => string.Join(' ', Layer.Children.Where(c => c.IsActive).Select(c => c.Name));

    public void Dispose() => host.Dispose();

    static Popup MakePopup(string name, float hideSeconds = 0, bool isCache = false)
    {
        var popup = SceneObject.Build(name, Layer, o =>
        {
            o.MakeRect();
            if (hideSeconds > 0) o.Add<ClipPlayer>();
            o.Add(new Popup
            {
                isCache = isCache,
                showAnimationClip = new("show", 0.2f, (_, _) => { }),
                hideAnimationClip = new("hide", hideSeconds, (_, _) => { }),
            });
        });
        popup.ActiveSelf = false;
        return popup.Get<Popup>();
    }

    static Page MakePage(string name) => MakePage<Page>(name);

    static T MakePage<T>(string name) where T : BaseScreen, new() =>
        SceneObject.Build(name, ScreenManager.Instance.parent, static o => o.Add<T>()).Get<T>();

    [Fact]
    public void A_popup_that_starts_hidden_can_be_shown()
    {
        var hidden = SceneObject.Build("hidden", Layer, static o =>
        {
            o.Add<Popup>();
            o.ActiveSelf = false;
        });
        hidden.Get<Popup>().Show();
        host.Step();
        Assert.Equal("Backdrop hidden", VisibleNames);
    }

    [Fact]
    public void A_popup_replaces_the_open_one_after_its_exit_animation_and_the_screen_stays_covered()
    {
        var page = MakePage("page");
        host.Step();
        var a = MakePopup("a", 0.5f);
        var b = MakePopup("b");
        var closed = 0;

        a.Show(hideCallback: () => closed++);
        Assert.Equal("Backdrop a", VisibleNames);
        b.Show();
        host.Run(0.4f);
        Assert.Contains("a", VisibleNames.Split(' '));
        Assert.DoesNotContain("b", VisibleNames.Split(' '));
        host.Run(0.2f);
        Assert.Equal("Backdrop b", VisibleNames);
        Assert.Equal(1, page.ControlsOn);
        Assert.Equal(1, page.ControlsOff);
        Assert.Equal(0, closed);

        b.OnCloseClick();
        Assert.Equal("", VisibleNames);
        Assert.Equal(2, page.ControlsOn);
    }

    [Fact]
    public void Popups_can_be_stacked_and_the_backdrop_is_right_behind_the_topmost_one()
    {
        var a = MakePopup("a", isCache: true);
        var b = MakePopup("b", isCache: true);
        var c = MakePopup("c", isCache: true);
        c.Show();
        b.Show(overlay: true);
        a.Show(overlay: true);
        Assert.Equal("c b Backdrop a", VisibleNames);

        c.Show();
        Assert.Equal("b a Backdrop c", VisibleNames);
        Assert.True(PopupManager.Instance.SequenceHidePopup());
        Assert.Equal("b Backdrop a", VisibleNames);
        a.Hide();
        b.Hide();
        Assert.Equal("", VisibleNames);
        Assert.Equal(3, PopupManager.Instance.cachePopup.Count);
    }

    [Fact]
    public void A_popup_that_is_shown_again_during_its_exit_animation_stays_open()
    {
        var popup = MakePopup("a", 0.5f);
        popup.Show();
        popup.Hide();
        host.Run(0.2f);
        popup.Show();
        Assert.Single(PopupManager.Instance.popupStacks);
        host.Run(1);
        Assert.Equal("Backdrop a", VisibleNames);

        Time.Scale = 0;
        popup.Hide();
        Assert.False(popup.Exists());
    }

    [Fact]
    public void A_screen_reappears_when_the_one_above_it_is_closed()
    {
        var first = MakePage<TmpScreen>("first");
        host.Step();
        Assert.Equal(first, TmpScreen.Instance);
        Assert.Equal(first, ScreenManager.Instance.currentScreen);
        var second = MakePage("second");
        host.Step();
        Assert.False(first.Owner.IsActive);
        Assert.True(second.Owner.IsActive);
        second.Finish(false);
        Assert.True(first.Owner.IsActive);
        Assert.False(second.Exists());
        Assert.Equal(ScreenStatus.Foreground, first.screenStatus);
        first.Show(false);
        Assert.True(first.Owner.IsActive);
    }

    [Fact]
    public void Screens_and_popups_may_close_as_soon_as_they_have_appeared()
    {
        var page = SceneObject.Build("page", ScreenManager.Instance.parent, static o =>
        {
            o.Add<ClipPlayer>();
            o.Add(new Page { showAnimationClip = new("show", 0.2f, (_, _) => { }), hideAnimationClip = new("hide", 0.2f, (_, _) => { }) });
        }).Get<Page>();
        page.Show(true, () => page.Finish(true));
        var popup = MakePopup("popup");
        popup.Show(() => popup.Hide());
        host.Run(1);
        Assert.False(page.Exists());
        Assert.Equal("", VisibleNames);
    }

    sealed class Popup : BasePopup;

    sealed class Page : BaseScreen
    {
        public int ControlsOn, ControlsOff;
        public override void onEnableControl() => ControlsOn++;
        public override void onDisableControl() => ControlsOff++;
    }
}
