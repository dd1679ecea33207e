using System.Globalization;

namespace PimbrelMain;

public sealed partial class RewardTime
{
    /// <summary>Minutes of each step from the remote settings, read again on every call.</summary>
    readonly List<int> remoteCofigRewardTime = [];

    /// <summary>
    /// Returns the minutes shown at a step, from the remote settings if they have any. They don't change the wait itself.
    /// </summary>
    public int TryGetRemoteConfigRewardTime(int step)
    {
        remoteCofigRewardTime.Clear();
        foreach (var part in Prefs.GetString("cf_time_reward").Split(','))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var minutes))
                remoteCofigRewardTime.Add(minutes);
        return step < remoteCofigRewardTime.Count ? remoteCofigRewardTime[step] : Steps[step].rewardTime;
    }

    void SetInitDoneTime()
    {
        var next = setDoneTimeNext;
        for (var i = 0; i < doneTimeList.Count; i++)
        {
            var state = i < next ? DoneTime.State.Done
                : i > next ? DoneTime.State.Locked
                : CanClaim ? DoneTime.State.Claim
                : DoneTime.State.Ad;
            doneTimeList[i].SetUpBtn(state, (i < next ? LastSkin : NextSkin)?.nameSkinRewardTime ?? HeroCostume.Plain);
        }
        HomeUI.Instance?.HandleGiftNotify();
    }

    void ShowTime()
    {
        countdownTime = MathF.Max((float)(waitEnd - Time.RealNow), 0);
        var step = setDoneTimeNext;
        var length = MathF.Max(Steps[step].rewardTime * 60, 1);
        timeBar.Value = (step + 1 - countdownTime / length) * lengthApprox;
        var seconds = (int)countdownTime;
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        ShowEverywhere(string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:D2}:{seconds % 60:D2}"));
    }

    void ShowDone()
    {
        timeBar.Value = (setDoneTimeNext + 1) * lengthApprox;
        ShowEverywhere(null);
    }

    /// <summary>Shows the time on this panel and on the home tab; null means that nothing is left to wait for.</summary>
    void ShowEverywhere(string? time)
    {
        Show(timeText);
        if (HomeUI.Instance?.timeRewardText is { } homeLabel) Show(homeLabel);

        void Show(Label label)
        {
            if (time == null) label.SetTextByKey("done");
            else label.SetPlainText(time);
        }
    }
}
