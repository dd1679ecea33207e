/// <summary>A player who spends some money in the store. Most never do.</summary>
sealed class Customer(Finger finger, GameKiller killer, KillCheck killCheck)
{
    /// <summary>Purchases by session: the buttons that lead to each one, ending with the one that buys.</summary>
    static readonly Dictionary<int, string[]> purchases = new()
    {
        [4] = ["HomeUI/Packs", "Shelf/StarterPack", "Row0/Buy"],
        [8] = ["TabBar/Buttons/shop", "tickets_handful/Buy"],
        [12] = ["HomeUI/Packs", "Shelf/SubPack", "Row0/Buy"],
        [17] = ["TabBar/Buttons/shop", "tickets_handful/Buy"],
    };

    /// <summary>Makes this session's purchase, if there is one.</summary>
    public void Shop(int session)
    {
        if (!purchases.TryGetValue(session, out var buttons)) return;
        if (!buttons.All(finger.Tap)) throw new InvalidOperationException($"can't reach {buttons[^1]}");
        killCheck.BeginPurchase();
        killer.MaybeKill(probability: 0.5f, seconds: 1.5f);
        finger.Tap("PhoneSheet/Sheet/Buy");
        finger.Host.Run(2);
        killCheck.EndPurchase();
    }
}
