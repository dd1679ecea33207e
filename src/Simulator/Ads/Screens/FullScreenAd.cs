namespace Simulator;

/// <summary>
/// The current full-screen ad; only one can be up. It counts down, may pay a reward, and closes. The game is suspended behind
/// it, and resumes only after it has received all callbacks about the close.
/// </summary>
public sealed class FullScreenAd : Component
{
    const int Order = 20_000;
    const string Bridge = "GameAdsHelperBridge";

    static FullScreenAd? current;
    static Action? next;

    static FullScreenAd() => Statics.OnReset(() => next = null);

    SimulatedPhone phone = null!;
    AdRule rule = null!;
    Action clicked = null!;
    Action<bool> closed = null!;
    AdTimer timer = null!;
    bool paysReward;
    float seen;

    public static bool IsUp => current.Exists();

    /// <summary>Opens an ad now, or as soon as the current one closes.</summary>
    public static void OpenInTurn(Action open)
    {
        if (IsUp) next = open;
        else open();
    }

    /// <param name="closed">Called with whether the ad was watched to the end.</param>
    public static void Open(SimulatedPhone phone, AdSlot slot, AdRule rule, bool holdsGame, Action clicked, Action<bool> closed)
    {
        var game = InventedGame.Next();
        UiBuilding.NewCanvas("FullScreenAd", Order, screen =>
        {
            screen.RunsWhileSuspended = true;
            screen.KeepAcrossScenes();
            var caption = $"{rule.Network} · {slot.Kind.Name} · {slot.Placement} · {slot.AdId}";
            if (slot.Kind.Look == AdLook.Card) AdLayout.Card(screen, game, caption);
            else AdLayout.Poster(screen, game, caption);
            var timer = AdTimer.Build(screen, slot.Kind.PaysReward);
            current = screen.Add<FullScreenAd>(ad =>
            {
                (ad.phone, ad.rule, ad.clicked, ad.closed) = (phone, rule, clicked, closed);
                (ad.timer, ad.paysReward) = (timer, slot.Kind.PaysReward);
            });
            timer.Close.OnTap(current.Close);
            screen.Find("AdAction")!.OnTap(() => current?.Click(screen, game));
        });
        phone.Replies.Send(0, Bridge, "gameIsResignActive", "");
        if (holdsGame) MainLoop.Suspend();
    }

    protected override void OnFrame()
    {
        var before = seen;
        seen += Time.UnscaledDelta * 1000;
        var canClose = paysReward || seen >= rule.WatchMs;
        timer.Show(seen / rule.WatchMs, (int)MathF.Ceiling((rule.WatchMs - seen) / 1000), canClose);
        if (rule.ClickMs >= before && rule.ClickMs < seen) clicked();
        if (rule.CloseMs >= 0 && seen >= rule.CloseMs || canClose && Input.WasPressed(Key.Escape)) Close();
    }

    void Click(SceneObject screen, InventedGame game)
    {
        clicked();
        screen.Find("Line")!.Get<Label>()!.Say(game.Confession);
        screen.Find("AdAction")!.ActiveSelf = false;
    }

    void Close()
    {
        if (!IsOn) return;
        IsOn = false;
        current = null;
        closed(seen >= rule.WatchMs);
        phone.Replies.Send(0, Bridge, "gameIsBecomeActive", "");
        var following = next;
        next = null;
        following?.Invoke();
        // Deferred until the game has received the callbacks, or its state from before the close would show for a moment.
        phone.Replies.InGame(0, () =>
        {
            Owner.Destroy();
            if (!IsUp) MainLoop.Resume();
        });
    }
}
