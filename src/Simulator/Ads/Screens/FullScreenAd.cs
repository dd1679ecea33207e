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
    static Action? next;

    SimulatedPhone phone = null!;
    AdRule rule = null!;
    Action clicked = null!;
    Action<bool> closed = null!;
    AdTimer timer = null!;
    bool paysReward;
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
            var timer = AdTimer.Build(screen, slot.Kind.PaysReward);
            current = screen.Add(new FullScreenAd
            {
                phone = phone,
                rule = rule,
                clicked = clicked,
                closed = closed,
                timer = timer,
                paysReward = slot.Kind.PaysReward,
            });
            timer.Close.OnTap(current.Close);
            screen.Get("AdAction").OnTap(() => current?.Click(screen, game));
        });
        phone.Replies.Send(0, Bridge, "gameIsResignActive", "");
        if (suspendsGame) MainLoop.Suspend();
    }

    protected override void OnFrame()
    {
        var previousMs = watchedMs;
        watchedMs += Time.UnscaledDelta * 1000;
        var canClose = paysReward || watchedMs >= rule.WatchMs;
        timer.Show(watchedMs / rule.WatchMs, (int)MathF.Ceiling((rule.WatchMs - watchedMs) / 1000), canClose);
        if (rule.ClickMs >= previousMs && rule.ClickMs < watchedMs) clicked();
        if ((rule.CloseMs >= 0 && watchedMs >= rule.CloseMs) || (canClose && Input.WasPressed(Key.Escape))) Close();
    }

    void Click(SceneObject screen, InventedGame game)
    {
        clicked();
        screen.Get("Line").Get<Label>().SetTextByKey(game.Confession);
        screen.Get("AdAction").ActiveSelf = false;
    }

    void Close()
    {
        if (!IsOn) return;
        IsOn = false;
        current = null;
        closed(watchedMs >= rule.WatchMs);
        phone.Replies.Send(0, Bridge, "gameIsBecomeActive", "");
        var queued = next;
        next = null;
        queued?.Invoke();
        // Deferred until the game has received the callbacks; otherwise its state from before the close would show for a moment.
        phone.Replies.OnGameThread(0, () =>
        {
            Owner.Destroy();
            if (!IsOpen) MainLoop.Resume();
        });
    }
}
