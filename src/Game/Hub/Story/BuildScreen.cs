namespace PimbrelMain;

using Pimbrel;

/// <summary>Layout of the build popup: how far the chapter is, and what can be done next.</summary>
static class BuildScreen
{
    const float Width = 900, Height = 1010;

    public static SceneObject Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Build", "", Width, Height, close);
        var bar = window.Ui("Progress", -24, 330, 700, 66).Picture("art/ui/bar-frame").With(frame =>
        {
            frame.Bar("art/ui/bar-fill-leaf", Border.All(9));
            frame.UiFill("Count").Text("", 42, Color.White, outline: 8);
        });
        bar.Ui("Gift", 352, 12, 124, 124).Picture("art/ui/icon-gift");
        window.Ui("Tasks", 0, -90, 800, 640).Column(22, align: new Vector2(0.5f));
        return window.Parent!;
    }

    /// <summary>Hands the story the displays and places that it works on.</summary>
    public static void ConnectStory(this UIManager hub, BuildManager story)
    {
        var window = hub._buildScrolView.Find("Window")!;
        var progress = window.Find("Progress")!;
        story.inChapterText = window.Find("Ribbon/Title")!.Get<Label>()!;
        story.outChapterText = hub.homeUI.chapBtn.Owner.Find("Name")!.Get<Label>()!;
        story.inTaskText = progress.Find("Count")!.Get<Label>()!;
        story.inchapterSlider = progress.Get<Slider>()!;
        story.buttonSpawn = window.Find("Tasks")!;
        story.site = hub.rectTransformCanvas.Ui("Site", width: 0, height: 0);
    }
}
