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
}
