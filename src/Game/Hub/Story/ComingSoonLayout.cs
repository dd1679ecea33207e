namespace Hub;

/// <summary>Layout of the popup that announces further chapters.</summary>
static class ComingSoonLayout
{
    public static SceneObject Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("ComingSoon", "chapter_soon", 900, 1080, close, "popup-3", "ribbon-grape");
        window.Ui("Glow", 0, 150, 700, 700).Picture("art/ui/fx-glow");
        window.Ui("Hero", 0, 150, 420, 440).Hero("build");
        window.Ui("Words", 0, -205, 740, 190).TextByKey("chapter_soon_text", 46, wrap: true);
        window.TextButton("Ok", 0, -405, 360, 136, "leaf", "ok").OnTap(close);
        return window.Parent!;
    }
}
