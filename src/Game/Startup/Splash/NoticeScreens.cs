using duzero.sdk;

/// <summary>Small messages of the service layer: no connection, no shop.</summary>
static class NoticeScreens
{
    public static void BuildNoConnection(SceneObject popup)
    {
        var (title, text) = Build(popup, "offline_title", "offline_text");
        popup.Add<PopupNoConnectionCtr>(p => (p.title, p.msgtxt) = (title, text));
    }

    public static void BuildNoShop(SceneObject popup) => Build(popup, "store_missing_title", "store_missing_text");

    static (Label Title, Label Text) Build(SceneObject popup, string titleKey, string textKey)
    {
        void Close() => popup.ActiveSelf = false;
        var window = popup.Window(titleKey, 860, 680, Close);
        var text = window.Ui("Text", 0, 40, 680, 260).Words(textKey, 46, wrap: true);
        window.Ui("OK", 0, -210, 360, 140).Picture("art/ui/button-leaf").OnTap(Close)
            .UiFill("Text", new Border(24, 18, 24, 10)).Words("ok", 56, Color.White, outline: 8);
        return (window.Find("Ribbon/Title")!.Get<Label>()!, text.Get<Label>()!);
    }
}
