namespace PimbrelMain;

/// <summary>The tab of events, quiet while there are none.</summary>
static class EventsScreen
{
    public static void Build(SceneObject tab)
    {
        tab.UiFill("Ground").Picture("art/hub/backgrounds/tab-events", takesPointers: true);
        tab.TabTitle("events_title", "ribbon-grape");
        tab.Ui("Hero", 0, -80, 480, 500).Figure("art/hero/hero", "wave");
        var bubble = tab.Ui("Bubble", 0, 360, 760, 230).Picture("art/ui/bubble");
        bubble.Ui("Tip", 0, -128, 60, 44).Picture("art/ui/bubble-tip");
        bubble.UiFill("Text", 44).Words("events_none", 46, wrap: true);
    }

    /// <summary>The ribbon with a tab's name at its top.</summary>
    public static SceneObject TabTitle(this SceneObject tab, string textKey, string ribbon)
    {
        var title = tab.UiAt("Title", 190, 130, 700, 170).Picture("art/ui/" + ribbon);
        title.Ui("Text", 0, 15, 440, 90).Words(textKey, 60, Color.White, outline: 8);
        return title;
    }
}
