namespace master;

/// <summary>Decides which packs the player is offered, and shows their popups one after another.</summary>
public abstract class AbsIAPManager : Component, IManagerComposition
{
    static AbsIAPManager() => Statics.OnReset(static () => OnCloseAllPopup = null);

    /// <summary>Called once, when the last popup in the queue has closed.</summary>
    public static Action? OnCloseAllPopup { get; set; }

    /// <summary>Animates goods that the store has just banked. Set by the screen that hosts the packs.</summary>
    public Action<IReadOnlyList<ResUI>> ShowGoods { get; set; } = static _ => { };

    public virtual string GetName() => nameof(AbsIAPManager);

    public abstract T? GetComponentIAP<T>() where T : class, IIAPComponent;
    public abstract void AddPurchase(PackType type, int id, string sku);
    public abstract DB_Pack? GetPromoData(PackType type);
    public abstract void ActivePack(PackType type);
    public abstract void ActivePack();
    public abstract bool IsActive(PackType type);
    public abstract bool IsActive(DB_Pack entry);
    public abstract bool IsMaxPurchase(PackType type);
    public abstract bool IsMaxPurchase(DB_Pack entry);
    public abstract bool IsSale(PackType type);
    public abstract void SetTimeActive(PackType promoType, long v);
    public abstract void ShowPopupPromo(PackType promoType, string where, bool isWait);
    public abstract T? ShowPopup<T>(DB_Pack promoData, string where) where T : BasePack;
    public abstract void ShowPopup(DB_Pack promoData, string where);
    public abstract void ShowPromo(string where, bool condition);
    public abstract void RemovePack(PackType type);
    public abstract void RemovePromoShow();
    public abstract void ShowPack(int level, ELevelDiff levelDiff, string where, int position, int limitShow, out bool stateShow);
    public abstract void AddPromoWait(PackType type);
    public abstract void AddShowAmountPackInSection(PackType pack, int pos, int level, int value);
    public abstract DB_Pack[] GetAllPackData();
    public abstract long GetTimeActive(PackType type);
    public abstract long GetTimeStartSale(PackType type);
    public abstract int GetNumOfPurchase(PackType type);
    public abstract int GetShowAmountPackInSection(PackType pack, int pos, int level);
}
