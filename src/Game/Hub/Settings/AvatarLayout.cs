using Hub;

namespace PimbrelMain;

/// <summary>Layout of the avatar popup.</summary>
static class AvatarLayout
{
    const float Cell = 200, Gap = 28;
    const int Columns = 3;

    public static AvatarPopup Build(SceneObject popups)
    {
        var window = popups.HubPopup("Avatars", "avatar_title", 860, 1290, null, "popup-3", "ribbon-grape");
        var grid = window.Ui("Avatars", 0, 60, 720, 900).Grid(Columns, new Vector2(Gap), new Vector2(Cell), align: new Vector2(0.5f));
        var template = AvatarButton(window);
        template.Owner.ActiveSelf = false;
        var change = window.TextButton("Change", 0, -510, 420, 146, "leaf", "avatar_change");
        return window.Parent!.Add(new AvatarPopup
        {
            conten = grid,
            avatarBtn = template,
            changeBtn = change.Get<Button>(),
            avatars = [.. Assets.FilesIn("art/hub/avatars").Select(static file => Assets.Sprite(Path.ChangeExtension(file, null)))],
        });
    }

    static AvatarBtn AvatarButton(SceneObject window)
    {
        var button = window.Ui("Avatar", width: Cell, height: Cell).Picture("art/ui/slot-normal").OnTap(null);
        var selected = button.UiFill("Selected").Picture("art/ui/slot-selected");
        var face = button.UiFill("Face", 20).Picture("art/hub/avatars/avatar-01-bunny");
        var used = button.Ui("Used", 78, -78, 64, 64).Picture("art/ui/badge-done");
        return button.Add(new AvatarBtn
        {
            button = button.Get<Button>(),
            avatarIcon = face.Get<Image>(),
            selectObj = selected,
            changeObj = used,
        });
    }
}
