using duzero.sdk;

public class AdsEditorTests
{
    [Fact]
    public void One_full_screen_panel_is_open_at_a_time_and_closes()
    {
        using var host = new HeadlessHost();
        AdsEditorScreen.Register();
        var editor = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>()!;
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
    public void The_waiting_panel_is_open_until_an_ad_is_ready_or_the_time_is_up(bool isReady, float seconds, int? answer)
    {
        using var world = new AdWorld();
        AdsEditorScreen.Register();
        var panel = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>()!.loadingAdsCtr;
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
    public void The_makers_own_open_ads_refuse_a_path_that_is_none(string path, string? error)
    {
        using var host = new HeadlessHost();
        string? result = null;
        MyAdsOpenBridge.onLoadFail += text => result = text;
        new SceneObject("open").Add<MyAdsOpenBridge>().load(path, false);
        Assert.Equal(error, result);
    }
}
