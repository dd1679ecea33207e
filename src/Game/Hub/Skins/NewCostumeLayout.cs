using PimbrelMain;

namespace Hub;

/// <summary>Layout of the popup for a new costume: the hero in it, in front of turning rays.</summary>
static class NewCostumeLayout
{
    public static NewCostume Build(SceneObject popups)
    {
        var window = popups.HubPopup("NewCostume", "jump_skin_won", 900, 1180, null, "popup-3", "ribbon-grape");
        window.Rays(0, 130, 760);
        var hero = window.Ui("Hero", 0, 120, 500, 523).Figure("art/hero/hero", "happy");
        var name = window.Ui("Name", 0, -240, 700, 90).Text("", 64);
        var use = window.TextButton("Use", 0, -415, 420, 156, "lemon", "use");
        return window.Parent!.Add(new NewCostume { hero = hero.Get<RigRenderer>(), name = name.Get<Label>(), use = use.Get<Button>() });
    }
}
