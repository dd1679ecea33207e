namespace Startup;

/// <summary>Layouts of short notices, each with a sad hero: no connection, no shop.</summary>
static class NoticeLayouts
{
    public const string NoConnection = "Popup/PopupNotConnection", NoShop = "Popup/PopupNotSupportIAP";

    public static void BuildNoConnection(SceneObject popup)
    {
        var (title, text) = Build(popup, "offline_title", "offline_text");
        popup.Add(new PopupNoConnectionCtr { title = title, msgtxt = text });
    }

    public static void BuildNoShop(SceneObject popup) => Build(popup, "store_missing_title", "store_missing_text");

    static (Label Title, Label Text) Build(SceneObject popup, string titleKey, string textKey)
    {
        void Close() => popup.ActiveSelf = false;
        var window = popup.Window(titleKey, 900, 1000, Close).DelayTaps();
        window.Get("Close").Tappable();
        window.Ui("Hero", 0, 190, 350, 366).Figure("art/hero/hero", "sad");
        var text = window.Ui("Text", 0, -120, 700, 200).TextByKey(textKey, 42, wrap: true, bold: false);
        window.TextButton("OK", 0, -335, 400, 150, "leaf", "ok").Tappable(Close);
        return (window.Title(), text.Get<Label>());
    }
}
