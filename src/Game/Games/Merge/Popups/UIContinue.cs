using Merge;

/// <summary>Offers a continue after the jar has filled up, until a countdown ends. Answers 1 for yes, 0 for no.</summary>
public sealed class UIContinue : OfferPopup<int>
{
    public required Button continueButton, ticketButton, closeButton;
    public required Label ticketText, countDownText;
    public required Image fillBar;
    public float totalTime = 5;

    float timer;
    int displayedSeconds;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        continueButton.Clicked += () =>
        {
            // Restart the countdown, so that there is time to try again if the video is closed early or isn't available.
            RestartCountdown();
            WatchVideo("Continue_game", LogAds.level_second_chance, 1);
        };
        ticketButton.Clicked += () => PayTicket("continue", 1);
        closeButton.Clicked += () => Answer(0);
    }

    public void Setup(Action<int> callBack)
    {
        Ask(callBack, ticketButton, ticketText);
        RestartCountdown();
    }

    void RestartCountdown()
    {
        timer = totalTime;
        displayedSeconds = -1;
        ShowTime();
    }

    protected override void OnFrame()
    {
        // Watching a video or switching to another window doesn't count as a refusal.
        if (!IsWaiting || IsWatching || MainLoop.IsPlayerAway) return;
        timer -= Time.Delta;
        ShowTime();
        if (timer <= 0) Answer(0);
    }

    void ShowTime()
    {
        fillBar.FillAmount = Math.Max(0, timer / totalTime);
        var seconds = Math.Max(0, (int)timer);
        if (seconds == displayedSeconds) return;
        displayedSeconds = seconds;
        countDownText.SetValue(seconds);
    }
}
