namespace PimbrelMain;

/// <summary>The top bar of the hub: hammers, tickets and stars.</summary>
public sealed class HearTicker : SceneSingleton<HearTicker>
{
    public required Label Heart, Ticket, Star;

    /// <summary>The hammer icon.</summary>
    public required SceneObject heardTransform;

    /// <summary>Called after each refresh.</summary>
    public Action? _callGameUI;

    /// <summary>Shows the current balances; numbers that changed count up or down to their new value.</summary>
    public void ChangeValue()
    {
        foreach (var kind in Enum.GetValues<HubCurrency>()) CounterOf(kind).CountTo(ShownBalance(kind));
        _callGameUI?.Invoke();
    }

    /// <summary>
    /// Flies icons from a claimed reward to its counter, which rises as they land. This is only visual: bank the reward first.
    /// <paramref name="onLanded"/> receives the amount landed so far, and always the full amount in the end.
    /// Tabs without balances show them during the flight.
    /// </summary>
    public void FlyReward(HubCurrency kind, int count, SceneObject from, Action<int>? onLanded = null)
    {
        UIManager.Instance?.ShowBalances();
        TextPool.Instance?.CreatePointPopup(from.Position, count);
        if (CoinFx.Instance is { } icons) icons.PlayFx(CounterOf(kind), ShownBalance(kind), (int)kind, from, count, OnIconsLanded);
        else onLanded?.Invoke(count);

        void OnIconsLanded(int landed)
        {
            UIManager.Instance?.ShowBalances();
            onLanded?.Invoke(landed);
        }
    }

    /// <summary>Refuses a tap on something that the player can't afford, and points out the balance that is too low.</summary>
    public static void Refuse(SceneObject target, HubCurrency currency)
    {
        target.Refuse();
        if (Instance?.CounterOf(currency).Owner.Parent is { } balance && !Tweens.IsRunning(balance))
            balance.PunchScale(0.25f, 0.5f, 3).Unscaled();
    }

    protected override void OnStart()
    {
        foreach (var kind in Enum.GetValues<HubCurrency>()) CounterOf(kind).Show(ShownBalance(kind));
        _callGameUI?.Invoke();
    }

    // Goods that weren't presented yet are already in the balance, and may even have been spent.
    static int ShownBalance(HubCurrency kind) => Math.Max(Manager.Instance.Balance(kind) - Delivery.PendingAmount(kind), 0);

    CountingText CounterOf(HubCurrency kind)
    {
        var label = kind switch
        {
            HubCurrency.Hammer => Heart,
            HubCurrency.Ticket => Ticket,
            _ => Star,
        };
        return label.Owner.GetOrAdd<CountingText>();
    }
}
