using System.Globalization;
using duzero.sdk;

/// <summary>Offers to go on with a full jar, while its ring runs out. Answers 1 for yes, 0 for no.</summary>
public class UIContinue : PopupUI
{
    const string Placement = "Continue_game";
    const int Price = 1;

    public Button continueButton = null!, ticketButton = null!, closeButton = null!;
    public Label ticketText = null!, countDownText = null!;
    public Image fillBar = null!;
    public float totalTime = 5;

    float timer;
    int shownSeconds;
    Action<int>? callBack;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        continueButton.Clicked += ShowAds;
        ticketButton.Clicked += Ticket;
        closeButton.Clicked += Close;
    }

    public void Setup(Action<int> callBack)
    {
        this.callBack = callBack;
        timer = totalTime;
        shownSeconds = -1;
        ticketButton.Interactable = TicketPrice.Show(ticketText, Price);
        ShowTime();
    }

    protected override void OnFrame()
    {
        if (callBack == null) return;
        timer -= Time.Delta;
        ShowTime();
        if (timer <= 0) Answer(0);
    }

    void ShowTime()
    {
        fillBar.FillAmount = Math.Max(0, timer / totalTime);
        var seconds = Math.Max(0, (int)timer);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        countDownText.Text = seconds.ToString(CultureInfo.InvariantCulture);
    }

    void Ticket()
    {
        if (callBack == null || DataManager.Ticket < Price) return;
        DataManager.Instance!.AddTicket(-Price, "continue", 0);
        Answer(1);
    }

    void ShowAds() => AdsHelperWrapper.ShowGift(Placement, state =>
    {
        if (state != AD_State.AD_REWARD_OK) return;
        LogEventHub.LogAdsReward(LogAds.level_second_chance, "ingame", 0, []);
        Answer(1);
    });

    void Close() => Answer(0);

    void Answer(int answer)
    {
        if (callBack is not { } asked) return;
        callBack = null;
        asked(answer);
        Hide();
    }
}
