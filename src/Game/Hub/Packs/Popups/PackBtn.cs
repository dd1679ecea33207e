namespace master;

/// <summary>The button of a pack: visible while the pack is on offer, and opens its popup.</summary>
public sealed class PackBtn : Component
{
    public PackType type;
    public required Button btn;
    public Label? txtTime, txtTitle;
    public Image? picture;
    public AbsIAPManager? iapManager;

    readonly PackCountdown countdown = new();

    public bool IsSetup { get; private set; }
    public DB_Pack? data { get; private set; }

    /// <summary>Shows or hides the button.</summary>
    public void Init()
    {
        if (iapManager == null)
        {
            Owner.ActiveSelf = false;
            return;
        }
        if (!IsSetup) btn.Clicked += OnClickPromo;
        IsSetup = true;

        data = iapManager.GetPromoData(type);
        if (data == null || !iapManager.IsActive(data))
        {
            Owner.ActiveSelf = false;
            return;
        }
        Owner.ActiveSelf = true;
        txtTitle?.SetTextByKey(data.name);
        picture?.Sprite = data.config?.picture;
        txtTime?.Owner.ActiveSelf = data.timeActive > 0;
    }

    public void OnClickPromo() => iapManager!.ShowPopupPromo(type, "main", isWait: false);

    protected override void OnFixedStep()
    {
        if (txtTime != null && data != null && !countdown.Show(txtTime, iapManager!, data)) Owner.ActiveSelf = false;
    }
}
