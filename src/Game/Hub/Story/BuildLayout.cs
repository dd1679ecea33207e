using Hub;

namespace PimbrelMain;

using Pimbrel;

/// <summary>Layout of the build popup: the chapter's progress, and the tasks that can be done next.</summary>
static class BuildLayout
{
    const float Width = 900, HeaderHeight = 250, FooterHeight = 72, Gap = 22, SecondsToFit = 0.2f;

    public static SceneObject Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("Build", "", Width, HeightFor(2), close);
        var progress = window.Ui("Progress", -24, -170, 700, 66, anchor: new Vector2(0.5f, 1)).Picture("art/ui/bar-frame");
        progress.Bar("art/ui/bar-fill-leaf", Border.All(9));
        progress.UiFill("Count").Text("", 42, Color.White, outline: 8);
        progress.Ui("Gift", 352, 12, 124, 124).Picture("art/ui/icon-gift");
        window.UiFill("Tasks", new Border(0, 0, 0, HeaderHeight)).Column(Gap);
        return window.Parent!;
    }

    /// <summary>Resizes the window to fit a number of tasks.</summary>
    public static void FitTo(SceneObject window, int tasks) =>
        window.SizeTo(new Vector2(Width, HeightFor(tasks)), SecondsToFit).Ease(Ease.OutBack);

    /// <summary>Scales in a new card while the window grows.</summary>
    public static void ScaleIn(SceneObject card)
    {
        card.LocalScale = Vector2.Zero;
        card.ScaleTo(1, SecondsToFit).Ease(Ease.OutBack);
    }

    /// <summary>Removes a card; those below it move up as the window shrinks.</summary>
    public static void Remove(SceneObject card) =>
        card.SizeTo(card.Rect.Size with { Y = -Gap }, SecondsToFit).Ease(Ease.OutBack).OnDone(card.Destroy);

    /// <summary>Creates the manager of the story, which fills the build popup and updates the progress on the home tab.</summary>
    public static void AddBuildManager(UIManager hub, Follow story, SceneObject chapter)
    {
        var window = hub._buildScrolView.Get("Window");
        var progress = window.Get("Progress");
        new SceneObject(nameof(BuildManager)).Add(new BuildManager
        {
            follow = story,
            chapterSpawn = chapter,
            inChapterText = window.Title(),
            outChapterText = hub.homeUI.chapBtn.Owner.Get("Name").Get<Label>(),
            inTaskText = progress.Get("Count").Get<Label>(),
            inchapterSlider = progress.Get<Slider>(),
            buttonSpawn = window.Get("Tasks"),
            hammerTarget = hub.rectTransformCanvas.Ui("HammerTarget", width: 0, height: 0),
        });
    }

    static float HeightFor(int tasks) => HeaderHeight + tasks * (TaskCardLayout.Height + Gap) - Gap + FooterHeight;
}
