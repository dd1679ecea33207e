using duzero.sdk;
using master;
using R3;

/// <summary>The merge game's button for the booster pack whose turn it is. The level is paused while the pack's popup is open.</summary>
public sealed class MergePacks : Component
{
    public PackBtn button = null!;

    /// <summary>Where bought boosters fly to.</summary>
    public UILevelModeScreen screen = null!;

    IDisposable? bought;

    protected override void OnStart()
    {
        // The store may answer long after the popup was closed.
        bought = master.Observer.GetObservable("purchase_success", null).Subscribe(static _ => Observer.Notify(UIBoosterPanel.RefreshUseBoosterKey));
        if (GameManager.Instance?.GetManagerComponent<AbsIAPManager>() is not { } manager) return;
        button.iapManager = manager;
        button.btn.Clicked = Pause;
        manager.ShowGoods = Show;
        var turns = manager.GetComponentIAP<ComIAP_ControlPack>()!;
        if (Array.Find(manager.GetAllPackData(), pack => turns.IsActivePackBooster(pack.type)) is not { } current) return;
        button.type = current.type;
        button.Init();
    }

    protected override void OnDestroy() => bought?.Dispose();

    static void Pause()
    {
        GameManager.Instance!.Pause();
        AbsIAPManager.OnCloseAllPopup = static () => GameManager.Instance?.Resume();
    }

    void Show(IReadOnlyList<ResUI> goods)
    {
        var flight = Snarvel.VisualFlyCurve.Instance;
        foreach (var entry in goods)
        {
            if (!entry.Owner.IsActive || entry.GetVisual()?.GetData() is not { } reward) continue;
            flight.targetPosition = PlaceOf(reward.dataTypeResource);
            flight.Visual(reward, entry.Owner);
        }
    }

    SceneObject PlaceOf(DataTypeResource goods)
    {
        var panel = screen.boosterPanel;
        return (goods.type == RES_type.BOOSTER ? panel.GetBoosterButton((EBoosterType)goods.id)?.Owner : null) ?? panel.Owner;
    }
}
