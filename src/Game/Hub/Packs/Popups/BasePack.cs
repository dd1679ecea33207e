using duzero.sdk;

namespace master;

/// <summary>
/// The popup of a pack, with its contents, price and time left. The store banks and counts purchases; the popup only
/// animates their arrival.
/// </summary>
public abstract class BasePack : Component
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

    /// <summary>Whether the buttons are set up.</summary>
    public bool isSetup;

    /// <summary>Whether the popup is closing.</summary>
    public bool isDispose;

    /// <summary>Game time in seconds when the popup was first shown; 0 before that, -1 after closing.</summary>
    public float timeStartShow;

    readonly PackCountdown countdown = new();

    public AbsIAPManager iapManager { get; private set; } = null!;

    static InappHelper? Store => InappHelper.Instance;

    public virtual void Setup()
    {
        if (isSetup) return;
        isSetup = true;
        for (var i = 0; i < packs.Length; i++)
        {
            var index = i;
            packs[i].buyButton.Clicked = () => OnClickBuy(index);
        }
        btnClose?.Clicked = () => Hide(false);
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
        picture?.Sprite = config.picture;
        holdTime?.ActiveSelf = config.timeActive > 0;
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
        var wasShown = timeStartShow > 0;
        if (wasShown && data != null)
        {
            string[] products = [.. data.groupData.Select(static row => row.sku)];
            LogEventHub.LogPackageShow(products, where, (int)(Time.Now - timeStartShow));
        }
        timeStartShow = -1;

        iapManager.RemovePromoShow();
        if (wasShown) Get<PopupRoot>().Close(Owner.Destroy);
        else Owner.Destroy();
        iapManager.ShowPromo(where, condition: true);
    }

    protected override void OnFixedStep()
    {
        if (!isDispose && !ShowTimeLeft()) Hide(false);
    }

    bool ShowTimeLeft() => txtTime == null || data == null || countdown.Show(txtTime, iapManager, data);

    /// <summary>Fills one row. During a sale, it shows the usual price beside the reduced one.</summary>
    public virtual void InitGroupPack(GroupPack group, GroupPackData data, int idx)
    {
        var product = ProductOf(data);
        var isOwned = Store?.IsRunning(product) == true;
        group.buyButton.Interactable = !isOwned;
        if (isOwned) group.txtPrice.SetTextByKey("pack_running");
        else group.txtPrice.SetPlainText(PriceOf(product));

        if (group.txtOldPrice != null)
        {
            group.txtOldPrice.Owner.ActiveSelf = product != data.sku;
            group.txtOldPrice.Text = PriceOf(data.sku);
        }

        SetLabel(group.txtXValue, group.objXValue, data.xValue);
        SetLabel(group.txtSaleValue, group.objSaleValue, product != data.sku ? data.saleValue : "");
        ShowBadge(group.objRemoveAds, Store?.getRemoveAllAds(data.sku));
        ShowBadge(group.objRemoveAdsFull, Store?.getRemoveAdsFull(data.sku));
        ShowBadge(group.objVip, Store?.getPointVip(data.sku) > 0);
        group.gifts.Init(data.gifts);
    }

    public virtual void OnClickBuy(int index)
    {
        var row = data!.groupData[index];
        var product = ProductOf(row);
        SoundManager.Instance.PlaySFX("Click");
        var isStarted = Store?.BuyPackage(product, where, result =>
        {
            if (result.status == 1) OnBuySuccess(row.gifts, index, product);
        }) ?? false;
        if (isStarted) return;
        PimbrelMain.ShopUI.ShowPurchaseError(product);
        ReInitialize();
    }

    public virtual void OnBuySuccess(DataResource[] gift, int idx, string sku)
    {
        if (isDispose)
        {
            Store?.QueueDelivery(sku, 0);
        }
        else
        {
            iapManager.ShowGoods(packs[idx].gifts.ListRes);
            if (iapManager.IsMaxPurchase(data!)) End();
            else ReInitialize();
        }
        LogEventHub.LogPackage(LogEvent.purchase_action, sku, where, Store?.getPriceDecimal(sku) ?? 0, gift);
        Observer.Notify("purchase_success", (int)type, isForce: true);
    }

    /// <summary>Ends the offer of a pack that can't be bought again, and closes the popup.</summary>
    protected void End()
    {
        iapManager.RemovePack(type);
        Hide(false);
    }

    /// <summary>Returns the product that a row sells now: the reduced one, if there is a sale and its price can be shown.</summary>
    string ProductOf(GroupPackData row) => hasSale && row.saleSku != "" && PriceOf(row.saleSku) != "" ? row.saleSku : row.sku;

    static string PriceOf(string product) => Store?.getPrice(product) ?? "";

    static void SetLabel(Label? text, SceneObject? holder, string value)
    {
        text?.Text = value;
        ShowBadge(holder, value != "");
    }

    static void ShowBadge(SceneObject? badge, bool? isShown) => badge?.ActiveSelf = isShown == true;

    /// <summary>The widgets of one product.</summary>
    public sealed class GroupPack
    {
        public required Label txtPrice;
        public Label? txtOldPrice;
        public required Button buyButton;
        public Label? txtXValue;
        public SceneObject? objXValue;
        public Label? txtSaleValue;
        public SceneObject? objSaleValue;
        public SceneObject? objVip, objRemoveAds, objRemoveAdsFull;
        public required ListResUI gifts;
    }

    /// <summary>A line of the description and its container.</summary>
    public sealed class GroupDesPack
    {
        public required Label txtDes;
        public required SceneObject holdDes;
    }
}
