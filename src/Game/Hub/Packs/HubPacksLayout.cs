using Hub;
using master;

namespace PimbrelMain;

/// <summary>Layout of the packs' button on the home tab.</summary>
static class HubPacksLayout
{
    const float Size = 128;

    public static void Build(HomeUI home, SceneObject popups)
    {
        var button = home.Owner.UiAt("Packs", 40, 655, Size, Size).Picture("art/ui/round-lemon").Tappable();
        var picture = button.Ui("Icon", 0, 6, 92, 92).Add(new Image { KeepProportions = true });
        var timeLeft = button.Ui("Left", 0, -64, 150, 48).Text("", 34, Palette.Cream, outline: 7);
        button.ActiveSelf = false;

        var packs = popups.Parent!.UiFill("PackManager");
        var manager = packs.AddPackManager(popups);
        var offer = button.Add(new PackBtn
        {
            btn = button.Get<Button>(),
            picture = picture,
            txtTime = timeLeft.Get<Label>(),
            iapManager = manager,
        });
        packs.Add(new HubPacks { manager = manager, button = offer, home = home });
    }
}
