using duzero.sdk;

namespace Startup;

/// <summary>Layout of the update offer: a present, a text and a button.</summary>
static class UpdateLayout
{
    public const string Template = "Popup/PopupUpdate";

    public static void Build(SceneObject popup)
    {
        var window = popup.Window("update_title", 900, 1080, () => { }, "popup-2", "ribbon-tangerine");
        window.Rays(0, 170, 640);
        window.Ui("Present", 0, 170, 380, 380).Figure("art/ui/gift", "Idle_5");
        var text = window.Ui("Words", 0, -165, 700, 190).TextByKey("update_text", 44, wrap: true, bold: false);
        var confirm = window.TextButton("Update", 0, -370, 480, 156, "lemon", "update_button").Tappable();
        var close = window.CloseButton();

        var update = popup.Add(new UpdateGameController
        {
            txtTitle = window.Title(),
            txtDes = text.Get<Label>(),
            btClose = close.Owner,
        });
        confirm.Get<Button>().Clicked += update.onClickUpdate;
        close.Clicked += update.onclickClose;
        popup.ActiveSelf = false;
    }
}
