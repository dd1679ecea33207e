namespace PimbrelMain;

/// <summary>
/// A chain of rewards, each earned by waiting or by watching a video; the last one is a costume. The chain restarts each day.
/// </summary>
public sealed partial class RewardTime : Component
{
    public DataRewardTime dataRewardTime = new();
    public required Slider timeBar;
    public required Label timeText;

    public required DoneTime prefGameObject;
    public required SceneObject prefTransformFather;
    public required NewCostume newCostume;

    /// <summary>How much the bar grows with each step.</summary>
    public float lengthApprox;

    readonly List<DoneTime> doneTimeList = [];
    double waitEnd;
    int shownSeconds = -1;

    /// <summary>Seconds left.</summary>
    public float countdownTime { get; private set; }
    public bool isCountingDown { get; private set; }

    /// <summary>Whether the wait for the current step is over.</summary>
    public bool CanClaim => setDoneTimeNext < Steps.Count && ReadyStep == setDoneTimeNext;

    /// <summary>Index of the first unclaimed step, or the number of steps if all are claimed.</summary>
    public int setDoneTimeNext => Steps.FindIndex(static s => !s.done) is >= 0 and var next ? next : Steps.Count;

    /// <summary>If set, the rows aren't created when the hub starts. The game only ever clears it.</summary>
    public bool OpenOneDay
    {
        get => Prefs.GetInt("OpenOneDay") == 1;
        set { Prefs.SetInt("OpenOneDay", value ? 1 : 0); Prefs.Save(); }
    }

    List<HammerInRewardTime> Steps => dataRewardTime.rewardTime;
    bool IsStarted => doneTimeList.Count > 0;

    /// <summary>Called once when the hub starts.</summary>
    public void StartOnEnable()
    {
        if (Stored == null) Store();
        if (OpenOneDay || IsStarted) return;
        foreach (var step in Steps)
        {
            var row = prefGameObject.Owner.Clone(prefTransformFather).Get<DoneTime>();
            row.index = doneTimeList.Count;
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
        waitEnd = Time.RealNow + minutes * 60;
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
        else HearTicker.Instance.OrNull()?.FlyReward(currency, step.quality, row.ImgIconReward.Owner);
    }
}
