namespace Simulator;

/// <summary>
/// The current full-screen ad; only one can be open. It counts down, may pay a reward, and closes. The game is suspended behind
/// it, and resumes only after it has received all callbacks about the close.
/// </summary>
public sealed class FullScreenAd : Component
{
    const int Order = 20_000;
    const string Bridge = "GameAdsHelperBridge";

    static FullScreenAd? current;

    /// <summary>Opens the ad that waits for the current one to close.</summary>
    static Action? next;

    public required SimulatedPhone Phone;
    public required AdRule Rule;
    public required bool PaysReward;
    public required AdTimer Timer;
    public required Action Clicked;

    /// <summary>Called with whether the ad was watched to the end.</summary>
    public required Action<bool> Closed;

    float watchedMs;

    static FullScreenAd() => Statics.OnReset(() => next = null);

    public static bool IsOpen => current.Exists();

    /// <summary>Opens an ad now, or as soon as the current one closes.</summary>
    public static void OpenOrQueue(Action open)
    {
        if (IsOpen) next = open;
        else open();
    }

    /// <param name="closed">Called with whether the ad was watched to the end.</param>
    public static void Open(SimulatedPhone phone, AdSlot slot, AdRule rule, bool suspendsGame, Action clicked, Action<bool> closed)
    {
        var game = InventedGame.Next();
        UiBuilding.NewCanvas("FullScreenAd", Order, screen =>
        {
            screen.RunsWhileSuspended = true;
            screen.KeepAcrossScenes();
            var caption = $"{rule.Network} · {slot.Kind.Name} · {slot.Placement} · {slot.AdId}";
            if (slot.Kind.Style == AdStyle.Card) AdLayout.Card(screen, game, caption);
            else AdLayout.Poster(screen, game, caption);

            var timer = new AdTimer(screen, slot.Kind.PaysReward);
            var ad = screen.Add(new FullScreenAd
            {
                Phone = phone,
                Rule = rule,
                PaysReward = slot.Kind.PaysReward,
                Timer = timer,
                Clicked = clicked,
                Closed = closed,
            });
            timer.Close.OnTap(ad.Close);
            screen.Get("AdAction").OnTap(() => ad.Click(game));
            current = ad;
        });
        phone.Replies.Send(0, Bridge, "gameIsResignActive", "");
        if (suspendsGame) MainLoop.Suspend();
    }

    protected override void OnFrame()
    {
        var previousMs = watchedMs;
        watchedMs += Time.UnscaledDelta * 1000;
        var canClose = PaysReward || watchedMs >= Rule.WatchMs;
        Timer.Show(watchedMs / Rule.WatchMs, (int)MathF.Ceiling((Rule.WatchMs - watchedMs) / 1000), canClose);
        if (Rule.ClickMs >= previousMs && Rule.ClickMs < watchedMs) Clicked();

        var closesItself = Rule.CloseMs >= 0 && watchedMs >= Rule.CloseMs;
        if (closesItself || (canClose && Input.WasPressed(Key.Escape))) Close();
    }

    void Click(InventedGame game)
    {
        if (!IsOn) return;
        Clicked();
        Owner.Get("Line").Get<Label>().SetTextByKey(game.Confession);
        Owner.Get("AdAction").ActiveSelf = false;
    }

    void Close()
    {
        if (!IsOn) return;
        IsOn = false;
        current = null;
        Closed(watchedMs >= Rule.WatchMs);
        Phone.Replies.Send(0, Bridge, "gameIsBecomeActive", "");
        var queued = next;
        next = null;
        queued?.Invoke();

        // Deferred until the game has received the callbacks; otherwise its state from before the close would show for a moment.
        Phone.Replies.OnGameThread(0, () =>
        {
            Owner.Destroy();
            if (!IsOpen) MainLoop.Resume();
        });
    }
}
