using PimrbelTutorial;

namespace Hub;

/// <summary>
/// Layout of the guide over the home tab: a dark overlay, and above it a copy of each button to press, at the same position.
/// </summary>
static class GuideLayout
{
    public const string Template = "UI/HubGuide";

    static readonly Vector2 fingerTip = new(58 / 220f, 1 - 40 / 240f);

    public static void Build(SceneObject guide)
    {
        guide.FillParent();
        var overlay = guide.UiFill("Overlay");
        overlay.Add(new Image { Tint = Color.Black });
        var play = PimbrelMain.HomeLayout.PlayButton(guide);
        var build = guide.UiAt("Build", 36, 1484, 240, 180).Picture("art/hub/thumbs/chapter-1").OnTap(null);
        var daily = guide.UiAt("Daily", 40, 190, 128, 128).Picture("art/ui/round-cream").Icon("art/ui/icon-calendar", 84, 0, 4).OnTap(null);
        var games = guide.UiAt("Games", 690, 1760, 140, 140).Picture("art/ui/tab-games-on").OnTap(null);
        var hand = guide.Ui("Hand", 0, 0, 220, 240, pivot: fingerTip).Picture("art/ui/hand");
        hand.Get<Image>().TakesPointers = false;

        SceneObject[] hidden = [overlay, play, build, daily, games];
        foreach (var part in hidden) part.ActiveSelf = false;

        guide.Add(new TutorialManager
        {
            _blackImg = overlay,
            _handClick = hand,
            _BtnPlayGame = play,
            _BtnBuildChaper = build,
            _dayly = daily,
            _selectionMiniGame = games,
            _btnPlayGame = play.Get<Button>(),
            _btnBuildChapter = build.Get<Button>(),
            _btnDaily = daily.Get<Button>(),
            _btnNextMiniGame = games.Get<Button>(),
            _positonHandClickPlay = play,
            _positonHandClickBuild = build,
            _positonHandClickButtonDaily = daily,
            _positonHandClickNextMiniGame = games,
        });
    }

    /// <summary>Marks where the guide's hand points in a popup; enlarged, because the hand is scaled down there.</summary>
    public static void GuideMarker(this SceneObject button, string name) => button.Ui(name, 30, -20, 0, 0).LocalScale = new Vector2(3);
}
