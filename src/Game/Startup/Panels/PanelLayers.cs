using GamePlugins;

/// <summary>Root canvases of the service layer's screens and popups.</summary>
public static class PanelLayers
{
    // Above the hub and the games, below the splash.
    const int ScreenOrder = 300, PopupOrder = 310;

    public static void Register()
    {
        Templates.Register(ScreenManager.Template, BuildScreens);
        Templates.Register(PopupManager.Template, BuildPopups);
    }

    static void BuildScreens(SceneObject root)
    {
        var canvas = root.Add<Canvas>(c => c.Order = ScreenOrder);
        root.Add<ScreenManager>(m => (m.canvas, m.parent) = (canvas, root.UiFill("Screens")));
    }

    static void BuildPopups(SceneObject root)
    {
        var canvas = root.Add<Canvas>(c => c.Order = PopupOrder);
        var popups = root.UiFill("Popups");
        var backdrop = popups.UiFill("Backdrop");
        backdrop.Add<Image>(i => i.Tint = Palette.Backdrop);
        backdrop.ActiveSelf = false;
        // The camera renders no layers, because the canvas draws the popups.
        var camera = new SceneObject("Camera", root).Add<Camera>(c => (c.Order, c.Layers) = (1, 0));
        root.Add<PopupManager>(m => (m.canvas, m.parent, m.transparent, m.camera) = (canvas, popups, backdrop, camera));
    }
}
