using PimrbelTutorial;

/// <summary>Layout of the guide over the home tab: a dark overlay, and above it a copy of each button to press, at the same position.</summary>
static class GuideScreen
{
    public const string Template = "UI/HubGuide";

    static readonly Vector2 fingerTip = new(58 / 220f, 1 - 40 / 240f);

    public static void Build(SceneObject guide)
    {
        guide.FillParent();
        var overlay = guide.UiFill("Overlay");
        overlay.Add<Image>(i => i.Tint = Color.Black);
        var play = PimbrelMain.HomeScreen.PlayButton(guide);
        var build = guide.UiAt("Build", 36, 1484, 240, 180).Picture("art/hub/thumbs/chapter-1").OnTap(null);
        var daily = guide.UiAt("Daily", 40, 190, 128, 128).Picture("art/ui/round-cream").Icon("art/ui/icon-calendar", 84, 0, 4).OnTap(null);
        var games = guide.UiAt("Games", 690, 1760, 140, 140).Picture("art/ui/tab-games-on").OnTap(null);
        var hand = guide.Ui("Hand", 0, 0, 220, 240, pivot: fingerTip).Picture("art/ui/hand");
        hand.Get<Image>()!.TakesPointers = false;
        foreach (var copy in (SceneObject[])[overlay, play, build, daily, games]) copy.ActiveSelf = false;
        guide.Add<TutorialManager>(t =>
        {
            (t._blackImg, t._handClick) = (overlay, hand);
            (t._BtnPlayGame, t._BtnBuildChaper, t._dayly, t._selectionMiniGame) = (play, build, daily, games);
            (t._btnPlayGame, t._btnBuildChapter, t._btnDaily, t._btnNextMiniGame) = (play.Get<Button>()!, build.Get<Button>()!, daily.Get<Button>()!, games.Get<Button>()!);
            (t._positonHandClickPlay, t._positonHandClickBuild, t._positonHandClickButtonDaily, t._positonHandClickNextMiniGame) = (play, build, daily, games);
        });
    }

    /// <summary>Marks where the guide's hand points in a popup; enlarged, because the hand is scaled down there.</summary>
    public static void GuideMarker(this SceneObject button, string name) => button.Ui(name, 30, -20, 0, 0).LocalScale = new Vector2(3);
}
