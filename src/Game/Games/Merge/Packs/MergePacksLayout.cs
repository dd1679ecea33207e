using master;
using Snarvel;

/// <summary>Layout of the merge game's packs: the button below the pause button, and the layer on which bought items fly.</summary>
static class MergePacksLayout
{
    const float Size = 96;

    public static void AddButton(SceneObject parent, UILevelModeScreen screen)
    {
        var corner = parent.Ui("Packs", width: Size, height: Size);
        var button = corner.UiFill("Button").Picture("art/ui/round-cream").Tappable();
        var picture = button.Ui("Icon", 0, 3, Size * 0.66f, Size * 0.66f).Add<Image>(static i => i.KeepShape = true);
        button.ActiveSelf = false;
        var offer = button.Add<PackBtn>(b => (b.btn, b.picture) = (button.Get<Button>()!, picture));
        corner.Add<GivesWay>(g => g.group = corner.Add<Group>());
        corner.Add<MergePacks>(p => (p.button, p.screen) = (offer, screen));
    }

    public static void AddManager(SceneObject managers, SceneObject popups, SceneObject flights)
    {
        managers.AddPackManager(popups);
        flights.Get<Canvas>()!.TakesPointers = false;
        flights.AddRewardFlight();
    }
}
