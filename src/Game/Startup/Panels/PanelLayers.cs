using GamePlugins;

namespace Startup;

/// <summary>Root canvases of the service layer's screens and popups.</summary>
public static class PanelLayers
{
    /// <summary>Above the hub and the games.</summary>
    const int ScreenOrder = 300;

    /// <summary>Above the screens, below the splash.</summary>
    const int PopupOrder = 310;

    public static void Register()
    {
        Templates.Register(ScreenManager.Template, BuildScreens);
        Templates.Register(PopupManager.Template, BuildPopups);
    }

    static void BuildScreens(SceneObject root)
    {
        var canvas = root.Add(new Canvas { Order = ScreenOrder });
        root.Add(new ScreenManager { canvas = canvas, parent = root.UiFill("Screens") });
    }

    static void BuildPopups(SceneObject root)
    {
        var canvas = root.Add(new Canvas { Order = PopupOrder });
        var popups = root.UiFill("Popups");
        var backdrop = popups.UiFill("Backdrop");
        backdrop.Add(new Image { Tint = Palette.Backdrop });
        backdrop.ActiveSelf = false;
        // The camera renders no layers, because the canvas draws the popups.
        var camera = new SceneObject("Camera", root).Add(new Camera { Order = 1, Layers = 0 });
        root.Add(new PopupManager { canvas = canvas, parent = popups, transparent = backdrop, camera = camera });
    }
}
