using Ads;
using duzero.sdk;

namespace Game.Tests;

public sealed class AdsEditorTests
{
    [Fact]
    public void Only_one_full_screen_panel_is_open_at_a_time_and_it_can_be_closed()
    {
        using var host = new HeadlessHost();
        AdsEditorLayout.Register();
        var editor = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>();
        (bool, bool) VisibleEditors() => (editor.fullEditor.IsActive, editor.giftEditor.IsActive);
        Assert.Equal((false, false), VisibleEditors());
        editor.showFullEditor();
        editor.showGiftEditor();
        Assert.Equal((false, true), VisibleEditors());
        host.Step();
        host.Tap("Close");
        host.Run(0.5f);
        Assert.Equal((false, false), VisibleEditors());
    }

    [Theory]
    [InlineData(true, 0.1f, 1)]
    [InlineData(false, 2.9f, null)]
    [InlineData(false, 3.1f, 0)]
    public void The_loading_panel_stays_open_until_an_ad_is_ready_or_time_runs_out(bool isReady, float seconds, int? answer)
    {
        using var world = new AdWorld();
        AdsEditorLayout.Register();
        var panel = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>().loadingAdsCtr;
        if (isReady) world.Main.Ready.Add("full");
        int? result = null;
        panel.showPgr("win", state => result = state);
        world.Host.Run(seconds);
        Assert.Equal(answer, result);
        Assert.Equal(answer == null, panel.Owner.IsActive);
    }

    [Theory]
    [InlineData("four", "Path not correct")]
    [InlineData("longer", null)]
    public void The_publishers_own_app_open_ads_reject_an_invalid_path(string path, string? error)
    {
        using var host = new HeadlessHost();
        string? result = null;
        MyAdsOpenBridge.onLoadFail += text => result = text;
        new SceneObject("open").Add<MyAdsOpenBridge>().load(path, isCache: false);
        Assert.Equal(error, result);
    }
}
