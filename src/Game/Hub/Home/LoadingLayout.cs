using Hub;

namespace PimbrelMain;

/// <summary>Layout of the overlay between the hub and a game.</summary>
static class LoadingLayout
{
    /// <summary>Above the hub, below the dialogs of the service layer.</summary>
    const int Order = 200;

    public static Loading Build()
    {
        var canvas = UiBuilding.NewCanvas("LoadingCanvas", Order, AddOverlay);
        canvas.Get<Canvas>().FillsWindow = true;
        return canvas.Get("Loading").Get<Loading>();
    }

    static void AddOverlay(SceneObject canvas)
    {
        var overlay = canvas.UiFill("Loading");
        overlay.ActiveSelf = false;
        overlay.UiFill("Background").Picture("art/hub/backgrounds/tab-games", takesPointers: true);
        overlay.UiAt("Shadow", 350, 800, 380, 66).Picture("art/hub/hero-shadow");
        overlay.UiAt("Hero", 270, 250, 540, 564).Hero("happy");
        // A rectangular advertisement may cover the logo, and nothing else.
        overlay.UiAt("Logo", 275, 908, 530, 497).Picture("art/ui/logo-mark")
            .Ui("Title", 0, -148, 350, 70).Text("Pimbrel", 57, Color.White, outline: 8);

        var bar = overlay.UiAt("Bar", 100, 1560, 800, 60).Picture("art/ui/bar-frame");
        var fill = bar.Bar("art/ui/bar-fill-lemon", Border.All(9));
        var percent = bar.Ui("Percent", 0, -72, 240, 64).Text("0%", 52, Color.White, outline: 9);
        var goal = bar.Ui("Goal", 434, 4, 150, 150).Add(new Image());
        var thumb = bar.Ui("Thumb", 0, 10, 146, 101).Picture("art/hero/hero-face");
        overlay.Add(new Loading
        {
            imgFill = fill,
            txtFill = percent.Get<Label>(),
            anim = thumb,
            goal = goal,
        });
    }
}
