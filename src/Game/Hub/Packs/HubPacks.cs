using duzero.sdk;
using Hub;
using master;
using R3;
using Snarvel;
using time;

namespace PimbrelMain;

/// <summary>
/// The packs of the hub. One button on the home tab leads to all of them. A popup opens by itself only when the player
/// returns from a game, and at most every few days.
/// </summary>
public sealed class HubPacks : Component
{
    const string KeyLastShow = "pack_last_show_day";
    const string Placement = "home";
    const float SecondsBeforeOffer = 0.8f;

    public required IAPManager manager;
    public required PackBtn button;
    public required HomeUI home;

    IDisposable? purchaseSubscription;
    bool wasHidden;

    protected override void OnStart()
    {
        manager.ShowGoods = HubRewards.Show;
        After(HubLayout.SecondsToDefer,
            () => purchaseSubscription = master.Observer.GetObservable("purchase_success", null).Subscribe(_ => Refresh()));
    }

    protected override void OnEnable()
    {
        if (wasHidden) After(SecondsBeforeOffer, Offer);
    }

    // The hub is hidden while a game is played.
    protected override void OnDisable() => wasHidden = true;

    // The button hides itself when its countdown runs out, and is then assigned the next pack.
    protected override void OnFrame()
    {
        if (!button.Owner.ActiveSelf) Refresh();
    }

    protected override void OnDestroy() => purchaseSubscription?.Dispose();

    /// <summary>Assigns the first pack on offer to the button, preferring those with a time limit.</summary>
    void Refresh()
    {
        ActivateWeekendPack();
        manager.ActivePack();
        var offers = manager.GetAllPackData().Where(manager.IsActive).ToList();
        var first = offers.Find(static pack => pack.timeActive > 0) ?? offers.FirstOrDefault();
        if (first != null) button.type = first.type;
        button.Init();
    }

    void ActivateWeekendPack()
    {
        var weekend = manager.GetComponentIAP<ComIAP_PackWeekend>()!;
        var isWeekend = MGTime.TimestampToWeekDays(MGTime.Clock()) is DayOfWeek.Saturday or DayOfWeek.Sunday;
        if (weekend.IsOpen || !isWeekend) return;
        Prefs.Atomically(() =>
        {
            weekend.ActivePack();
            manager.SetTimeActive(PackType.WeekendPack, weekend.TimeStart);
        });
    }

    /// <summary>Opens a pack's popup if it is time for one and nothing else needs the player's attention.</summary>
    void Offer()
    {
        Refresh();
        if (!home.IsLive || !home.uIManager.CanInterrupt || Manager.Instance.Tutorial) return;
        var table = DB_PackConfigSO.Current;
        if (SDKManager.Instance is not { } services || services.counSessionGame < table.firstSessionWithShow) return;
        var today = (int)(MGTime.Clock() / MGTime.Day);
        if (today - Prefs.GetInt(KeyLastShow) < table.daysBetweenShows) return;
        manager.ShowPack(manager.LevelGame, ELevelDiff.Easy, Placement, position: 0, limitShow: 1, out var isShown);
        if (isShown) Prefs.SetInt(KeyLastShow, today);
    }
}
