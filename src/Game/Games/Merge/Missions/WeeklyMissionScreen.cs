/// <summary>Layout of the week's missions.</summary>
static class WeeklyMissionScreen
{
    public const string Path = "Merge/WeeklyMissions";

    public static void Build(SceneObject root)
    {
        root.FillParent();
        var panel = root.Ui("Panel", 0, 0, 960, 1000).Picture("art/ui/popup-2");
        panel.Ui("Ribbon", 0, -15, 840, 170, anchor: new Vector2(0.5f, 1)).Picture("art/ui/ribbon-tangerine").Ui("Title", 0, 15, 560, 90).Words("merge_weekly", 58, Color.White, outline: 8);
        var timer = panel.Ui("Timer", 0, 350, 560, 80).Picture("art/ui/counter").Ui("Text", 0, 2, 500, 56).Text("", 42, Color.White, outline: 6).Get<Label>()!;
        var rows = panel.Ui("Rows", 0, -70, 860, 700).Column(20);
        root.Add<WeeklyMissionController>(c =>
        {
            (c.missionPrefab, c.missionListParent, c.timerText) = (Row(rows), rows, timer);
            c.missionSOList = DataAssets.Load<WeeklyMissionSO[]>("merge/weekly-missions")!;
        });
    }

    static SceneObject Row(SceneObject rows)
    {
        var row = rows.Ui("Mission", width: 840, height: 200).Picture("art/ui/card");
        row.Ui("IconImage", -330, 0, 130, 130).Picture("art/ui/icon-star").Get<Image>()!.KeepShape = true;
        row.Ui("DescriptionText", 0, 42, 480, 70).Text("", 42);
        var bar = row.Ui("ProgressBar", 0, -38, 460, 60).Picture("art/ui/bar-frame");
        bar.UiFill("ProgressFill", 9).Picture("art/ui/bar-fill-leaf").Get<Image>()!.Fill = FillWay.LeftToRight;
        bar.UiFill("ProgressText").Text("", 34, Color.White, outline: 5);
        var star = row.Ui("Star", 330, 0, 130, 130).Picture("art/ui/icon-star");
        star.Ui("Star Count", 0, -4, 80, 60).Text("", 48, Color.White, outline: 7);
        star.Ui("Checkmark", 30, -30, 80, 80).Picture("art/ui/badge-done");
        return row;
    }
}
