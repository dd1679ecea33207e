using System.Globalization;
using Hub;

namespace PimbrelMain;

/// <summary>
/// A chain of rewards, each earned by waiting or by watching a video; the last one is a costume. The chain restarts each day.
/// </summary>
public sealed class RewardTime : Component
{
    const string Key = "SetSkin";

    public required DataRewardTime dataRewardTime;
    public required Slider timeBar;
    public required Label timeText;

    /// <summary>Template of a row.</summary>
    public required DoneTime prefGameObject;

    /// <summary>Parent of the rows.</summary>
    public required SceneObject prefTransformFather;
    public required NewCostume newCostume;

    /// <summary>How much the bar grows with each step.</summary>
    public required float lengthApprox;

    readonly List<DoneTime> doneTimeList = [];

    /// <summary>Minutes of each step from the remote settings, read again on every call.</summary>
    readonly List<int> remoteCofigRewardTime = [];
    SkinInRewardTime? lastGrantedSkin;
    double waitEnd;

    /// <summary>Length of the current wait in seconds.</summary>
    float waitLength;
    int shownSeconds = -1;

    /// <summary>The player's saved chain, which stays the same if the table changes; null before the first start.</summary>
    public static DataRewardTime? Stored =>
        master.MasterHelper.JsonDeserialize<DataRewardTime>(Prefs.GetString(Key)) is { rewardTime.Count: > 0 } stored ? stored : null;

    /// <summary>Seconds left.</summary>
    public float countdownTime { get; private set; }
    public bool isCountingDown { get; private set; }

    /// <summary>Whether the wait for the current step is over.</summary>
    public bool CanClaim => setDoneTimeNext < Steps.Count && ReadyStep == setDoneTimeNext;

    /// <summary>Index of the first unclaimed step, or the number of steps if all are claimed.</summary>
    public int setDoneTimeNext
    {
        get
        {
            var next = Steps.FindIndex(static s => !s.done);
            return next >= 0 ? next : Steps.Count;
        }
    }

    /// <summary>If set, the rows aren't created when the hub starts. The game only ever clears it.</summary>
    public bool OpenOneDay
    {
        get => Prefs.GetBool("OpenOneDay");
        set
        {
            Prefs.SetBool("OpenOneDay", value);
            Prefs.Save();
        }
    }

    /// <summary>Index of the step that is ready but not claimed yet; -1 if there is none.</summary>
    static int ReadyStep
    {
        get => Prefs.GetInt("RewardTimeReady", -1);
        set => Prefs.SetInt("RewardTimeReady", value);
    }

    bool IsStarted => doneTimeList.Count > 0;
    List<HammerInRewardTime> Steps => dataRewardTime.rewardTime;
    List<SkinInRewardTime> Skins => dataRewardTime.skinInRewardTime;

    /// <summary>The costume of the next finished chain: the first that was not given and that the player doesn't own yet.</summary>
    SkinInRewardTime? NextSkin =>
        Skins.Find(s => !s.done && !IsOwned(s)) ?? Skins.Find(static s => !s.done) ?? Skins.FirstOrDefault();

    SkinInRewardTime? LastSkin => lastGrantedSkin ?? Skins.FindLast(static s => s.done) ?? Skins.FirstOrDefault();

    /// <summary>Creates the rows and continues the chain when the hub starts.</summary>
    public void StartOnEnable()
    {
        if (Stored == null) Store();
        if (OpenOneDay || IsStarted) return;
        for (var i = 0; i < Steps.Count; i++)
        {
            var row = prefGameObject.Owner.Clone(prefTransformFather).Get<DoneTime>();
            row.index = i;
            row.Init(this, dataRewardTime);
            row.Owner.ActiveSelf = true;
            doneTimeList.Add(row);
        }
        Continue();
    }

    /// <summary>Restarts the chain on a new day. Costumes that were already given remain marked as given.</summary>
    public void SetUpDataNew()
    {
        // Don't restart the wait for the first step, which the player has already begun.
        if (setDoneTimeNext == 0) return;
        foreach (var step in Steps) step.done = false;
        ReadyStep = -1;
        Store();
        if (IsStarted) Continue();
    }

    public void StartCountdown(int minutes)
    {
        waitLength = minutes * 60;
        waitEnd = Time.RealNow + waitLength;
        isCountingDown = true;
        shownSeconds = -1;
        ShowTime();
    }

    /// <summary>Claims the current step after its wait.</summary>
    public void Claim()
    {
        if (CanClaim) Pay();
    }

    /// <summary>Claims the current step at once for watching a video.</summary>
    public void Skip()
    {
        var step = setDoneTimeNext;
        RewardVideo.Watch("adsBonus", () =>
        {
            if (step == setDoneTimeNext && step < Steps.Count) Pay();
        });
    }

    /// <summary>
    /// Returns the minutes shown at a step, from the remote settings if they have any. They don't change the wait itself.
    /// </summary>
    public int TryGetRemoteConfigRewardTime(int step)
    {
        remoteCofigRewardTime.Clear();
        foreach (var part in Prefs.GetString(PrefKeys.TimedRewards).Split(','))
        {
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var minutes))
                remoteCofigRewardTime.Add(minutes);
        }
        return step < remoteCofigRewardTime.Count ? remoteCofigRewardTime[step] : Steps[step].rewardTime;
    }

    protected override void OnFrame()
    {
        if (!isCountingDown) return;
        ShowTime();
        if (countdownTime <= 0) TimerFinished();
    }

    /// <summary>Continues with the first unclaimed step.</summary>
    void Continue()
    {
        isCountingDown = false;
        var next = setDoneTimeNext;
        if (next < Steps.Count && ReadyStep != next) StartCountdown(Steps[next].rewardTime);
        else ShowDone();
        SetInitDoneTime();
    }

    void TimerFinished()
    {
        Log.Info("Countdown finished!");
        isCountingDown = false;
        ReadyStep = setDoneTimeNext;
        ShowDone();
        SetInitDoneTime();
        HomeUI.Instance?.OnTimedGiftReady();
    }

    void Pay()
    {
        var step = Steps[setDoneTimeNext];
        var row = doneTimeList[setDoneTimeNext];
        var skin = NextSkin;
        var currency = step.ticketOrHammer ? HubCurrency.Ticket : HubCurrency.Hammer;
        Prefs.Atomically(() =>
        {
            if (step.quality == 0) GrantSkin(skin);
            else Manager.Instance.Add(currency, step.quality);
            step.done = true;
            Store();
        });
        Continue();
        if (step.quality == 0) newCostume.Show(skin?.nameSkinRewardTime ?? "");
        else HearTicker.Instance?.FlyReward(currency, step.quality, row.ImgIconReward.Owner);
    }

    void SetInitDoneTime()
    {
        var next = setDoneTimeNext;
        for (var i = 0; i < doneTimeList.Count; i++)
        {
            var skin = i < next ? LastSkin : NextSkin;
            doneTimeList[i].SetUpBtn(StateOf(i, next), skin?.nameSkinRewardTime ?? HeroCostume.Plain);
        }
        HomeUI.Instance?.HandleGiftNotify();
    }

    DoneTime.State StateOf(int step, int next)
    {
        if (step < next) return DoneTime.State.Done;
        if (step > next) return DoneTime.State.Locked;
        return CanClaim ? DoneTime.State.Claim : DoneTime.State.Ad;
    }

    void ShowTime()
    {
        countdownTime = MathF.Max((float)(waitEnd - Time.RealNow), 0);
        timeBar.Value = (setDoneTimeNext + 1 - countdownTime / MathF.Max(waitLength, 1)) * lengthApprox;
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

    void Store()
    {
        Prefs.SetString(Key, Json.Write(dataRewardTime));
        Prefs.Save();
    }

    void GrantSkin(SkinInRewardTime? skin)
    {
        if (skin == null) return;
        UIManager.Instance?.ShopSkin.SetDoneSkinInData(skin.nameSkinRewardTime);
        skin.done = true;
        lastGrantedSkin = skin;
    }

    static bool IsOwned(SkinInRewardTime skin) => UIManager.Instance?.ShopSkin.IsOwned(skin.nameSkinRewardTime) ?? false;
}
