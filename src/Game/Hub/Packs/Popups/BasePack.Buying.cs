using duzero.sdk;

namespace master;

public abstract partial class BasePack
{
    static InappHelper? Store => InappHelper.Instance.OrNull();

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
        if (isDispose) Store?.QueueDelivery(sku, 0);
        else
        {
            iapManager.ShowGoods(packs[idx].gifts.ListRes);
            if (iapManager.IsMaxPurchase(data!)) End();
            else ReInitialize();
        }
        LogEventHub.LogPackage(LogEvent.purchase_action, sku, where, Store?.getPriceDecimal(sku) ?? 0, gift);
        Observer.Notify("purchase_success", (int)type, true);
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
        if (text != null) text.Text = value;
        ShowBadge(holder, value != "");
    }

    static void ShowBadge(SceneObject? badge, bool? isShown)
    {
        if (badge != null) badge.ActiveSelf = isShown == true;
    }
}
