namespace Games;

/// <summary>The parts of the popup that shows the item won by reaching a chapter's goal.</summary>
public sealed record NewItemWindow(PopupRoot Popup, Button Close, Image Icon, SceneObject Glow)
{
    public static NewItemWindow Build(SceneObject layer)
    {
        var popup = layer.Ui("NewItem");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_new_item", 860, 980, static () => { }, "popup-3", "ribbon-grape").DelayTaps();
        var glow = window.Ui("Glow", 0, 0, 700, 700).Picture("art/ui/fx-rays");
        var icon = window.Ui("Icon", 0, 0, 380, 380).Picture("art/ui/icon-gift").Get<Image>();
        icon.KeepProportions = true;
        return new(popup.Get<PopupRoot>(), window.CloseButton(), icon, glow);
    }
}
