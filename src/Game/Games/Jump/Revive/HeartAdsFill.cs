namespace PimbrelJump;

/// <summary>Offers a revive after the first death, for a ticket or an ad, until its countdown runs out.</summary>
public sealed class HeartAdsFill : Component
{
    const float Seconds = 7;
    const int FirstNumber = 5;

    public required Image fillImage;
    public required SceneObject revivePanel;
    public required Button closeBtn;
    public required Button ticketBtn;
    public required Button btnRevive;
    public required Button againBtn;
    public required RunResult result;

    /// <summary>Hidden when the player chooses the ad.</summary>
    public required SceneObject _gamePanel;
    public required Label number;

    static GameManager Game => GameManager.Instance!;
    static bool HasTicket => global::PimbrelMain.Manager.Instance.GetTicket() > 0;

    protected override void OnCreate()
    {
        closeBtn.Clicked += closeonclick;
        ticketBtn.Clicked += buyTicketRevive;
        btnRevive.Clicked += WatchToRevive;
        againBtn.Clicked += GiveUp;
    }

    protected override void OnEnable()
    {
        ticketBtn.Interactable = HasTicket;
        againBtn.Owner.ActiveSelf = !GameManager.TutorialLeadsHome;
        fillImage.FillAmount = 1;
        result.Show();
        Tweening.Value(1, 0, Seconds, amount => fillImage.FillAmount = amount, Owner).Ease(Ease.Linear).Id(this).OnDone(TimeOut);
        Tweening.Count(FirstNumber, 0, Seconds, ShowNumber, Owner).Ease(Ease.Linear).Unscaled().Id(this);
    }

    protected override void OnDisable() => Tweens.Kill(this);

    public void closeonclick() => CloseOffer();

    public void buyTicketRevive()
    {
        if (!HasTicket) return;
        var wallet = global::PimbrelMain.Manager.Instance;
        wallet.SetTicket(wallet.GetTicket() - 1);
        HearTickerJump.Instance?.ChangeValue();
        CloseOffer();
        Game.ComeBackGamePlay();
    }

    /// <summary>Shows the ad, and opens the end-of-run popup behind it; the reward closes that popup and resumes the run.</summary>
    void WatchToRevive()
    {
        CloseOffer();
        Game.Revive();
        _gamePanel.ActiveSelf = false;
    }

    /// <summary>Starts another run, at once or after the offer of a found costume.</summary>
    void GiveUp()
    {
        if (!Game._CheckHaveSkin)
        {
            Game.TryAgain();
            return;
        }
        Game.isReplayPending = true;
        CloseOffer();
    }

    void TimeOut()
    {
        Game.RevivePopUp.ActiveSelf = false;
        OpenEndOfRun();
    }

    void CloseOffer()
    {
        OpenEndOfRun();
        revivePanel.ActiveSelf = false;
        fillImage.FillAmount = 1;
    }

    static void OpenEndOfRun()
    {
        if (Game._CheckHaveSkin) Game.OpenUiSkin();
        else Game.OpenGameOverPopUp();
    }

    void ShowNumber(int value) => number.SetValue(value);
}
