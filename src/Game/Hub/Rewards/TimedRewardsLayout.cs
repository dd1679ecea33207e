using PimbrelMain;

namespace Hub;

/// <summary>Layout of the timed rewards. The component must run while its popup is hidden, so it is on a separate object.</summary>
public static class TimedRewardsLayout
{
    const float RowWidth = 780, RowHeight = 146, RowGap = 12;

    public static RewardTime Build(SceneObject popups)
    {
        var data = RewardTime.Stored ?? HubBalance.Current.timedRewards;
        var steps = data.rewardTime.Count;
        var rowsHeight = steps * (RowHeight + RowGap);
        var holder = popups.UiFill("TimedRewards");
        var window = holder.HubPopup("Popup", "timed_title", 920, 380 + rowsHeight, null, "popup-2", "ribbon-tangerine");
        var header = window.Ui("Time", 0, -110, 780, 190, anchor: new Vector2(0.5f, 1), pivot: new Vector2(0.5f, 1));
        header.Icon("art/ui/icon-timer", 130, -320, 0);
        var time = header.Ui("Countdown", 75, 42, 560, 90).Text("", 76, Palette.Cream, outline: 9);
        var bar = header.Ui("Bar", 75, -40, 590, 60).Picture("art/ui/bar-frame").Bar("art/ui/bar-fill-lemon", Border.All(9));

        var rows = window.Ui("Steps", 0, 60, RowWidth, rowsHeight, anchor: new Vector2(0.5f, 0), pivot: new Vector2(0.5f, 0))
            .Column(RowGap);
        var template = Row(rows);
        template.Owner.ActiveSelf = false;
        return holder.Add(new RewardTime
        {
            dataRewardTime = data,
            lengthApprox = 1f / steps,
            timeText = time.Get<Label>(),
            timeBar = bar,
            prefGameObject = template,
            prefTransformFather = rows,
            newCostume = NewCostumeLayout.Build(holder),
        });
    }

    static DoneTime Row(SceneObject rows)
    {
        var row = rows.Ui("Step", 0, 0, RowWidth, RowHeight).Picture("art/ui/card");
        var icon = row.Ui("Icon", -305, 2, 108, 108).Picture("art/ui/icon-ticket");
        icon.Get<Image>().KeepProportions = true;
        var amount = row.Ui("Amount", -190, 2, 120, 70).Text("", 54, Palette.Cream, outline: 8);
        var wait = row.Ui("Wait", -20, 2, 230, 60).Text("", 42);
        var button = row.Ui("Get", 240, 0, 260, 104).Picture("art/ui/button-leaf").OnTap(null);
        button.Get<Image>().BorderScale = 0.86f;
        var videoIcon = button.Icon("art/ui/icon-video", 52, -86, 3).Get("Icon");
        var lockIcon = button.Ui("Lock", 0, 2, 64, 64).Picture("art/ui/icon-lock");
        var buttonText = button.UiFill("Text", new Border(20, 12, 20, 6)).TextByKey("claim", 44, Color.White, outline: 7);
        var done = row.Ui("Done", 240, 0, 88, 88).Picture("art/ui/badge-done");
        return row.Add(new DoneTime
        {
            ImgBackGround = row.Get<Image>(),
            ImgIconReward = icon.Get<Image>(),
            ImgBackGroundBtn = button.Get<Image>(),
            quality = amount.Get<Label>(),
            timeUnlock = wait.Get<Label>(),
            claimText = buttonText.Get<Label>(),
            BtnAds = button,
            BtnDone = button.Get<Button>(),
            adsImage = videoIcon,
            lockImage = lockIcon,
            iconDone = done,
        });
    }
}
