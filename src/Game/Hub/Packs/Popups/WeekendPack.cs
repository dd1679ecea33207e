using Snarvel;

namespace master;

/// <summary>The popup of the weekend pack, which can be bought once a weekend.</summary>
public sealed class WeekendPack : BasePack
{
    public override void OnBuySuccess(DataResource[] gift, int idx, string sku)
    {
        iapManager.GetComponentIAP<ComIAP_PackWeekend>()!.AddPurchase();
        base.OnBuySuccess(gift, idx, sku);
        End();
    }
}
