using duzero.sdk;

public class AdsEditorTests
{
    [Fact]
    public void One_full_screen_panel_stands_at_a_time_and_closes()
    {
        using var host = new HeadlessHost();
        AdsEditorScreen.Register();
        var editor = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>()!;
        (bool, bool) Seen() => (editor.fullEditor.IsActive, editor.giftEditor.IsActive);
        Assert.Equal((false, false), Seen());
        editor.showFullEditor();
        editor.showGiftEditor();
        Assert.Equal((false, true), Seen());
        host.Step();
        host.Tap("Close");
        host.Run(0.5f);
        Assert.Equal((false, false), Seen());
    }

    [Theory]
    [InlineData(true, 0.1f, 1)]
    [InlineData(false, 2.9f, null)]
    [InlineData(false, 3.1f, 0)]
    public void The_waiting_panel_stands_until_an_ad_is_there_or_the_time_is_up(bool isReady, float seconds, int? answer)
    {
        using var world = new AdWorld();
        AdsEditorScreen.Register();
        var panel = Templates.Create(AdsEditorCtr.Template)!.Get<AdsEditorCtr>()!.loadingAdsCtr;
        if (isReady) world.Main.Ready.Add("full");
        int? heard = null;
        panel.showPgr("win", state => heard = state);
        world.Host.Run(seconds);
        Assert.Equal(answer, heard);
        Assert.Equal(answer == null, panel.Owner.IsActive);
    }

    [Theory]
    [InlineData("four", "Path not correct")]
    [InlineData("longer", null)]
    public void The_makers_own_open_ads_refuse_a_path_that_is_none(string path, string? error)
    {
        using var host = new HeadlessHost();
        string? heard = null;
        MyAdsOpenBridge.onLoadFail += text => heard = text;
        new SceneObject("open").Add<MyAdsOpenBridge>().load(path, false);
        Assert.Equal(error, heard);
    }
}
