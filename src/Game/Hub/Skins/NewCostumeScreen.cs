using PimbrelMain;

/// <summary>Layout of the new costume: the hero in it, before turning rays.</summary>
static class NewCostumeScreen
{
    public static NewCostume Build(SceneObject popups)
    {
        var window = popups.HubPopup("NewCostume", "jump_skin_won", 900, 1180, null, "popup-3", "ribbon-grape");
        window.Ui("Rays", 0, 130, 760, 760).Picture("art/ui/fx-rays").Add<UIDOFX>(fx => (fx.typeUi, fx.typeDo) = (UIType.Image, DOType.Rotate));
        var hero = window.Ui("Hero", 0, 120, 500, 523).Figure("art/hero/hero", "happy");
        var name = window.Ui("Name", 0, -240, 700, 90).Text("", 64);
        var use = window.Ui("Use", 0, -415, 420, 156).Picture("art/ui/button-lemon").OnTap(null);
        use.UiFill("Text", new Border(30, 20, 30, 12)).Words("use", 62, Color.White, outline: 9);
        return window.Parent!.Add<NewCostume>(c => (c.hero, c.name, c.use) = (hero.Get<RigRenderer>()!, name.Get<Label>()!, use.Get<Button>()!));
    }
}
