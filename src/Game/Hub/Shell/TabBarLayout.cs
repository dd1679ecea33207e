namespace PimbrelMain;

/// <summary>Layout of the bottom bar with the buttons of the tabs.</summary>
static class TabBarLayout
{
    const float Height = 170, ButtonHeight = 190, IconSize = 108;

    static readonly string[] tabs = ["events", "shop", "home", "games", "story"];

    /// <summary>Builds the bar and returns the tabs in the order of their numbers, with the panels that they show.</summary>
    public static (SceneObject Bar, List<MainButton> Tabs) Build(SceneObject canvas, SceneObject[] panels)
    {
        var bar = canvas.Ui("TabBar", 0, Height / 2, Canvas.Size.X, Height, anchor: new Vector2(0.5f, 0))
            .Picture("art/ui/tabbar", takesPointers: true);
        var row = bar.Ui("Buttons", 0, (ButtonHeight - Height) / 2, Canvas.Size.X, ButtonHeight).Row(5);
        return (bar, [.. tabs.Select((tab, index) => ButtonOf(row, tab, panels[index]))]);
    }

    static MainButton ButtonOf(SceneObject row, string tab, SceneObject panel)
    {
        var button = row.Ui(tab, width: 190, height: ButtonHeight, pivot: new Vector2(0.5f, 0.4f)).Picture("art/ui/tab-on").OnTap(null);
        var icon = button.Ui("Icon", 0, 5, IconSize, IconSize).Picture($"art/ui/tab-{tab}-off");
        var title = button.Ui("Title", 0, -62, 260, 52).TextByKey("tab_" + tab, 40, Color.White, outline: 7);
        title.ActiveSelf = false;
        return new MainButton
        {
            popup = panel,
            button = button.Get<Button>(),
            iconBtn = icon,
            iconOn = Assets.Sprite($"art/ui/tab-{tab}-on"),
            iconOff = Assets.Sprite($"art/ui/tab-{tab}-off"),
            titleBtn = title,
        };
    }
}
