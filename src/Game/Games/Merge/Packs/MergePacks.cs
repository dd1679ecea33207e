using duzero.sdk;
using master;
using R3;

namespace Merge;

/// <summary>The merge game's button for the booster pack whose turn it is. The level is paused while the pack's popup is open.</summary>
public sealed class MergePacks : Component
{
    public required PackBtn button;

    /// <summary>The screen with the booster buttons, to which bought boosters fly.</summary>
    public required UILevelModeScreen screen;

    IDisposable? purchaseSubscription;

    protected override void OnStart()
    {
        // The store may answer long after the popup was closed.
        purchaseSubscription = master.Observer.GetObservable("purchase_success", null)
            .Subscribe(static _ => Observer.Notify(UIBoosterPanel.RefreshUseBoosterKey));
        if (GameManager.Instance?.GetManagerComponent<AbsIAPManager>() is not { } manager) return;

        button.iapManager = manager;
        button.btn.Clicked = Pause;
        manager.ShowGoods = Show;

        var packControl = manager.GetComponentIAP<ComIAP_ControlPack>()!;
        if (Array.Find(manager.GetAllPackData(), pack => packControl.IsActivePackBooster(pack.type)) is not { } current) return;
        button.type = current.type;
        button.Init();
    }

    protected override void OnDestroy() => purchaseSubscription?.Dispose();

    static void Pause()
    {
        GameManager.Instance!.Pause();
        AbsIAPManager.OnCloseAllPopup = static () => GameManager.Instance?.Resume();
    }

    void Show(IReadOnlyList<ResUI> entries)
    {
        var flight = Snarvel.VisualFlyCurve.Instance;
        foreach (var entry in entries)
        {
            if (!entry.Owner.IsActive || entry.GetVisual()?.GetData() is not { } reward) continue;
            flight.targetPosition = TargetOf(reward.dataTypeResource);
            flight.Visual(reward, entry.Owner);
        }
    }

    SceneObject TargetOf(DataTypeResource resource)
    {
        var panel = screen.boosterPanel;
        if (resource.type == RES_type.BOOSTER && panel.GetBoosterButton((EBoosterType)resource.id) is { } boosterButton)
            return boosterButton.Owner;
        return panel.Owner;
    }
}
