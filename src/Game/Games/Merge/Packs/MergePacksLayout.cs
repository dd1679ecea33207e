using master;
using Snarvel;

namespace Merge;

/// <summary>Layout of the merge game's packs: the button below the pause button, and the layer on which bought items fly.</summary>
static class MergePacksLayout
{
    const float Size = 96;

    public static void AddButton(SceneObject parent, UILevelModeScreen screen)
    {
        var slot = parent.Ui("Packs", width: Size, height: Size);
        var button = slot.UiFill("Button").Picture("art/ui/round-cream").Tappable();
        var image = button.Ui("Icon", 0, 3, Size * 0.66f, Size * 0.66f).Add(new Image { KeepProportions = true });
        button.ActiveSelf = false;
        var offer = button.Add(new PackBtn { btn = button.Get<Button>(), picture = image });
        slot.Add(new OcclusionFader { group = slot.Add<Group>() });
        slot.Add(new MergePacks { button = offer, screen = screen });
    }

    public static void AddManager(SceneObject managers, SceneObject popups, SceneObject flights)
    {
        managers.AddPackManager(popups);
        flights.Get<Canvas>().TakesPointers = false;
        flights.AddRewardFlight();
    }
}
