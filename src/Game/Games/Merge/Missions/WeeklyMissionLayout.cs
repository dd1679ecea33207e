namespace Merge;

/// <summary>Layout of the week's missions.</summary>
static class WeeklyMissionLayout
{
    public static WeeklyMissionSO[] Sets => DataAssets.Load<WeeklyMissionSO[]>("merge/weekly-missions");

    public static WeeklyMissionPopup Build(SceneObject root)
    {
        var panel = root.Window("merge_weekly", 960, 1000, static () => { }, "popup-2", "ribbon-tangerine");
        var timer = panel.Ui("Timer", 0, 350, 560, 80).Picture("art/ui/counter");
        var timerText = timer.Ui("Text", 0, 2, 500, 56).Text("", 42, Color.White, outline: 6).Get<Label>();
        var rows = panel.Ui("Rows", 0, -70, 860, 700).Column(20);
        root.Add(new WeeklyMissionController
        {
            missionPrefab = Row(rows),
            missionListParent = rows,
            timerText = timerText,
            missionSOList = Sets,
        });
        return new WeeklyMissionPopup
        {
            pausesGame = true,
            closeButton = panel.CloseButton(),
            gift = GiftBoxLayout.Build(root.UiFill("Gift")),
        };
    }

    static SceneObject Row(SceneObject rows)
    {
        var row = rows.Ui("Mission", width: 840, height: 220).Picture("art/ui/card");
        row.Ui("IconImage", -330, 0, 130, 130).Picture("art/ui/icon-star").Get<Image>().KeepProportions = true;
        row.Ui("DescriptionText", 0, 45, 480, 96).Text("", 42);
        var bar = row.Ui("ProgressBar", 0, -52, 460, 60).Picture("art/ui/bar-frame");
        bar.UiFill("ProgressFill", 9).Picture("art/ui/bar-fill-leaf").Get<Image>().Fill = FillMode.LeftToRight;
        bar.UiFill("ProgressText").Text("", 34, Color.White, outline: 5);
        var star = row.Ui("Star", 330, 0, 130, 130).Picture("art/ui/icon-star");
        star.Ui("Star Count", 0, -4, 80, 60).Text("", 48, Color.White, outline: 7);
        star.Ui("Checkmark", 30, -30, 80, 80).Picture("art/ui/badge-done");
        return row;
    }
}
