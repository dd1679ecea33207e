namespace master;

/// <summary>
/// The popup of a pack, with its contents, price and time left. The store banks and counts purchases; the popup only
/// animates their arrival.
/// </summary>
public abstract partial class BasePack : Component
{
    public Button? btnClose;
    public Label? txtTitle, txtTime;
    public Image? picture;

    /// <summary>Container of the countdown.</summary>
    public SceneObject? holdTime;
    public GroupDesPack[] des = [];

    /// <summary>In the order of the pack's products.</summary>
    public GroupPack[] packs = [];

    public PackType type;
    public DB_Pack? data;

    /// <summary>Where the popup was opened from.</summary>
    public string where = "";
    public bool hasSale;
    public AbsIAPManager iapManager = null!;

    /// <summary>Whether the buttons are set up, and whether the popup is closing.</summary>
    public bool isSetup, isDispose;

    /// <summary>Game time in seconds when the popup was first shown; 0 before that, -1 after closing.</summary>
    public float timeStartShow;

    readonly PackCountdown countdown = new();

    public virtual void Setup()
    {
        if (isSetup) return;
        isSetup = true;
        for (var i = 0; i < packs.Length; i++)
        {
            var index = i;
            packs[i].buyButton.Clicked = () => OnClickBuy(index);
        }
        if (btnClose != null) btnClose.Clicked = () => Hide(false);
    }

    public virtual void Show()
    {
        isDispose = false;
        Owner.ActiveSelf = true;
        if (timeStartShow <= 0) timeStartShow = (float)Time.Now;
    }

    /// <summary>Fills the popup, or closes it when there is nothing to sell.</summary>
    public virtual void ReInitialize()
    {
        if (data?.config is not { } config || !iapManager.IsActive(type))
        {
            Hide(false);
            return;
        }
        hasSale = iapManager.IsSale(type);
        for (var i = 0; i < packs.Length; i++) InitGroupPack(packs[i], config.groupData[i], i);
        for (var i = 0; i < des.Length; i++)
        {
            var line = config.des.ElementAtOrDefault(i) ?? "";
            des[i].holdDes.ActiveSelf = line != "";
            if (line != "") des[i].txtDes.SetTextByKey(line);
        }
        txtTitle?.SetTextByKey(config.name);
        if (picture != null) picture.Sprite = config.picture;
        if (holdTime != null) holdTime.ActiveSelf = config.timeActive > 0;
        ShowTimeLeft();
    }

    public virtual void Initialize(AbsIAPManager absIAP, PackType tp, string where)
    {
        iapManager = absIAP;
        type = tp;
        this.where = where;
        data = absIAP.GetPromoData(tp);
        Setup();
        ReInitialize();
    }

    /// <summary>Closes the popup and shows the next one in the queue.</summary>
    public virtual void Hide(bool hasShowOutAnim)
    {
        if (isDispose) return;
        isDispose = true;
        if (timeStartShow > 0 && data != null)
            LogEventHub.LogPackageShow([.. data.groupData.Select(static row => row.sku)], where, (int)(Time.Now - timeStartShow));
        var wasShown = timeStartShow > 0;
        timeStartShow = -1;
        iapManager.RemovePromoShow();
        if (wasShown) Get<PopupRoot>().Close(Owner.Destroy);
        else Owner.Destroy();
        iapManager.ShowPromo(where, true);
    }

    protected override void OnFixedStep()
    {
        if (!isDispose && !ShowTimeLeft()) Hide(false);
    }

    bool ShowTimeLeft() => txtTime == null || data == null || countdown.Show(txtTime, iapManager, data);
}
