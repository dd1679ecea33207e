namespace PimbrelMain;

/// <summary>
/// Rewards that come one after another for waiting or for a video; the last is a costume. The chain begins anew each day.
/// </summary>
public sealed partial class RewardTime : Component
{
    public DataRewardTime dataRewardTime = new();
    public Slider timeBar = null!;
    public Label timeText = null!;

    public DoneTime prefGameObject = null!;
    public SceneObject prefTransformFather = null!;
    public NewCostume newCostume = null!;

    /// <summary>How much the bar grows with each step.</summary>
    public float lengthApprox;

    readonly List<DoneTime> doneTimeList = [];
    double endOfWait;
    int shownSeconds = -1;

    /// <summary>Seconds left.</summary>
    public float countdownTime { get; private set; }
    public bool isCountingDown { get; private set; }

    /// <summary>The wait for the present step is over.</summary>
    public bool CanClaim => setDoneTimeNext < Steps.Count && ReadyStep == setDoneTimeNext;

    /// <summary>The first step that is not claimed.</summary>
    public int setDoneTimeNext => Steps.FindIndex(static s => !s.done) is >= 0 and var next ? next : Steps.Count;

    /// <summary>The panel need not be built anew today.</summary>
    public bool OpenOneDay
    {
        get => Prefs.GetInt("OpenOneDay") == 1;
        set { Prefs.SetInt("OpenOneDay", value ? 1 : 0); Prefs.Save(); }
    }

    List<HammerInRewardTime> Steps => dataRewardTime.rewardTime;
    bool IsStarted => doneTimeList.Count > 0;

    /// <summary>Run once when the hub starts.</summary>
    public void StartOnEnable()
    {
        if (Stored == null) Store();
        if (OpenOneDay || IsStarted) return;
        foreach (var step in Steps)
        {
            var row = prefGameObject.Owner.Clone(prefTransformFather).Get<DoneTime>()!;
            row.index = doneTimeList.Count;
            row.Init(this, dataRewardTime);
            row.Owner.ActiveSelf = true;
            doneTimeList.Add(row);
        }
        Continue();
    }

    /// <summary>Opens the chain again for a new day; costumes that were given stay given.</summary>
    public void SetUpDataNew()
    {
        // A chain that is still at its first step goes on: the player has waited for it.
        if (setDoneTimeNext == 0) return;
        foreach (var step in Steps) step.done = false;
        ReadyStep = -1;
        Store();
        if (IsStarted) Continue();
    }

    public void StartCountdown(int minutes)
    {
        endOfWait = Time.RealNow + minutes * 60;
        isCountingDown = true;
        shownSeconds = -1;
        ShowTime();
    }

    /// <summary>Claims the present step after its wait.</summary>
    public void Claim()
    {
        if (CanClaim) Pay();
    }

    /// <summary>Gets the present step at once for a video.</summary>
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

    /// <summary>Goes on with the first step that is not claimed.</summary>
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
        HomeUI.Instance?.BringTimedGift();
    }

    void Pay()
    {
        var (step, row, skin) = (Steps[setDoneTimeNext], doneTimeList[setDoneTimeNext], NextSkin);
        var currency = step.ticketOrHammer ? HubCurrency.Ticket : HubCurrency.Hammer;
        Prefs.Together(() =>
        {
            if (step.quality == 0) GiveSkin(skin);
            else Manager.Instance.Add(currency, step.quality);
            step.done = true;
            Store();
        });
        Continue();
        if (step.quality == 0) newCostume.Show(skin?.nameSkinRewardTime ?? "");
        else HearTicker.Instance.OrNull()?.ShowEarned(currency, step.quality, row.ImgIconReward.Owner);
    }
}
