namespace Hub;

/// <summary>Layout of the achievements.</summary>
public static class AchievementsLayout
{
    const float RowWidth = 850, RowHeight = 214, Gap = 14;
    const float Width = 980, FrameHeight = 190, MaxHeight = 1520;

    public static ArchievementPopup Build(SceneObject popups)
    {
        var window = popups.HubPopup("Achievements", "medals_title", Width, MaxHeight, null, "popup-2", "ribbon-tangerine");
        window.Rect.AnchoredPosition = new Vector2(0, -60);
        var view = window.UiFill("View", new Border(60, 60, 60, 130));
        view.Add(new Image { Tint = Color.Clear });
        var list = view.Scrolled(cornerRadius: 40).Column(Gap, padding: Border.All(4), fit: true);
        var popup = window.Parent!.Add(new ArchievementPopup
        {
            dataMision = HubBalance.Current.achievements,
            contentPos = view.Get<ScrollView>(),
            vFx = window.UiFill("Sparkles").Sparkles(),
        });
        window.Get("Close").Get<Button>().Clicked = popup.Hide;

        foreach (var game in popup.dataMision.datas)
        {
            foreach (var mission in game.listMission)
                popup.ArList.Add(Row(list, popup, game.gameGet, mission));
        }
        popup.SetFirstTargets();
        return popup;
    }

    /// <summary>Resizes the window to fit a number of rows, within the screen.</summary>
    public static void FitTo(SceneObject window, int rows) =>
        window.Rect.SizeDelta = new Vector2(Width, Math.Min(FrameHeight + rows * (RowHeight + Gap), MaxHeight));

    static ArIndex Row(SceneObject list, ArchievementPopup popup, EGameGet game, MissonGameGet mission)
    {
        var row = list.Ui(mission.type.ToString(), 0, 0, RowWidth, RowHeight).Picture("art/ui/card");
        var medal = row.Ui("Medal", -322, 2, 170, 170).Picture("art/hub/medals/medal-bronze");
        medal.Ui("Emblem", 0, 15, 65, 65).Picture(GameTable.Of(game).emblem!.Path);
        var title = row.Ui("Title", -32, 50, 390, 92).Text("", 36, align: Align.Left, wrap: true);
        var frame = row.Ui("Bar", -32, -34, 390, 56).Picture("art/ui/bar-frame");
        var bar = frame.Bar("art/ui/bar-fill-leaf", Border.All(9));
        var count = frame.UiFill("Count").Text("", 32, Color.White, outline: 6);

        var reward = row.Ui("Reward", 250, 50, 74, 74).Picture("art/ui/icon-star");
        var amount = row.Ui("Amount", 344, 48, 84, 60).Text("", 44, Palette.Cream, outline: 8, align: Align.Left);
        var button = row.Ui("Get", 292, -42, 208, 96).Picture("art/ui/button-sky").OnTap(null);
        button.Get<Image>().BorderScale = 0.8f;
        var buttonText = button.UiFill("Text", new Border(28, 10, 28, 6)).Text("", 40, Color.White, outline: 7);
        var done = row.Ui("Done", 292, -6, 96, 96).Picture("art/ui/badge-done");
        return row.Add(new ArIndex
        {
            dataArchivement = mission,
            typegame = game,
            ArchievementPopup = popup,
            StartRect = reward,
            ClaimStarBtn = button.Get<Button>(),
            imgFill = bar,
            ClaimImg = button.Get<Image>(),
            imageStar = reward.Get<Image>(),
            medal = medal.Get<Image>(),
            card = row.Get<Image>(),
            FillTxt = count.Get<Label>(),
            Tittle = title.Get<Label>(),
            txt_star = amount.Get<Label>(),
            Claimtxt = buttonText.Get<Label>(),
            NotifyObj = button.Notice(96, 40, 54),
            DoneObj = done,
            listSpriteRes = [Assets.Sprite("art/ui/icon-star"), Assets.Sprite("art/ui/icon-ticket")],
        });
    }
}
