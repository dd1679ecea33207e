using System.Globalization;

// The time left, the warning when there is little of it, and extra time.
public partial class UILevelModeScreen
{
    const float LowTime = 10, FlashTime = 0.5f, BonusFlyTime = 1, PulseTime = 0.25f;

    static readonly Color noFlash = new(1, 1, 1, 0), flash = new(1, 0, 0, 0.5f), timeColor = Color.White;

    public SceneObject timer = null!, moves = null!;
    public Label remainTimeCount = null!, moveCountText = null!, bonusTimeText = null!;
    public required Image flashScreenImage;

    bool isFlashing;
    int displayedSeconds = -1;

    public void UpdateTimeRemaining(float timeRemaining, float originalTime)
    {
        if (gameOver) return;
        ShowTime(timeRemaining);
        if (timeRemaining < LowTime && !isFlashing) StartWarning();
        else if (timeRemaining >= LowTime && isFlashing) StopWarning();
    }

    /// <summary>Shows how many fruits may still be dropped, in levels that count them.</summary>
    public void UpdateMoveCount(bool isCounted, int remaining)
    {
        moves.ActiveSelf = isCounted;
        moveCountText.SetValue(remaining);
        if (isCounted) moveCountText.Owner.PunchScale(0.2f, 0.25f, 1).Id(this);
    }

    /// <summary>Flies bonus seconds into the clock. The callback adds them when they arrive.</summary>
    public void SetBonusTimeText(float amount, Action? cb)
    {
        var text = bonusTimeText.Owner;
        var clock = remainTimeCount.Owner;
        text.ActiveSelf = true;
        bonusTimeText.SetTextByKey("merge_seconds_x", amount);
        text.Rect!.AnchoredPosition = Vector2.Zero;
        text.MoveTo(clock.Position, BonusFlyTime).Ease(Ease.InQuad).Id(this).OnDone(() =>
        {
            text.ActiveSelf = false;
            remainTimeCount.Tint = new Color(0, 1, 0);
            clock.ScaleTo(1.15f, PulseTime).Ease(Ease.OutQuart).Id(this).OnDone(() =>
            {
                remainTimeCount.Tint = timeColor;
                clock.ScaleTo(1, PulseTime).Ease(Ease.OutQuart).Id(this);
            });
            cb?.Invoke();
        });
    }

    // The text is updated once a second, not once a frame.
    void ShowTime(float time)
    {
        var seconds = time > 0 ? (int)time : -1;
        if (seconds == displayedSeconds) return;
        displayedSeconds = seconds;
        remainTimeCount.Text = seconds < 0 ? "0" : string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:00}:{seconds % 60:00}");
    }

    void StartWarning()
    {
        isFlashing = true;
        CountDown();
        Tweening.Color(timeColor, new Color(1, 0, 0), FlashTime, color => remainTimeCount.Tint = color, remainTimeCount)
            .Loops(-1, LoopKind.Yoyo).Id(this);
        Tweening.Color(noFlash, flash, FlashTime, color => flashScreenImage.Tint = color, flashScreenImage).Loops(-1, LoopKind.Yoyo)
            .Id(this);
    }

    public void StopWarning()
    {
        isFlashing = false;
        displayedSeconds = int.MinValue;
        Tweens.Kill(remainTimeCount);
        Tweens.Kill(flashScreenImage);
        remainTimeCount.Tint = timeColor;
        flashScreenImage.Tint = noFlash;
    }

    static void CountDown() => AudioManager.Instance?.PlayOneShot("Countdown");
}
