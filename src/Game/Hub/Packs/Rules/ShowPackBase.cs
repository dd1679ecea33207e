/*
 * Holds the checks that decide when a pack is activated and when its popup is offered, on login
 * and after a level. Both paths end in Offer, which queues the popup or opens it through
 * ShowPopupPromo. An override of ShowPopupPromo therefore affects only popups opened at once.
 */
namespace master;

/// <summary>The default rules for showing packs.</summary>
public abstract class ShowPackBase : IShowPack
{
    public abstract EShowPack GetTypeControl();

    public virtual void ActivePack(AbsIAPManager manager, DB_PackConfig config, int level, long now)
    {
        if (level >= config.lvActive) manager.ActivePack(config.type);
    }

    /// <summary>Offers a pack after a level. One that isn't active yet is only activated; its popup can open after a later level.</summary>
    public virtual void ShowPackOnEndGame(AbsIAPManager manager, DB_Pack entry, DB_PackConfig config, int level, ELevelDiff levelDiff,
        int position, string where, long now, bool isWait)
    {
        if (level < config.lvActive) return;
        if (!manager.IsActive(config.type))
        {
            if (!manager.IsMaxPurchase(config.type)) manager.SetTimeActive(config.type, now);
            return;
        }

        // With a levelLoop of 5, levels 5, 10 and 15 match and lvShow is ignored.
        var isAtLevel = config.levelLoop >= 1 ? level % config.levelLoop == 0 : config.lvShow.Contains(level);
        var isAtPosition = config.showAnyWhere != 0 || config.posShow.Contains((short)position);
        if (!isAtLevel || !isAtPosition) return;
        if (config.showInSection != 0 && manager.GetShowAmountPackInSection(entry.type, position, level) >= config.showInSection) return;

        // Counted before the offer, so a popup that is only queued also uses up the limit.
        manager.AddShowAmountPackInSection(entry.type, position, level, 1);
        Offer(manager, entry, where, isWait);
    }

    public virtual void ShowPopupPromo(AbsIAPManager manager, DB_Pack entry, string where) => manager.ShowPopup(entry, where);

    public virtual void ShowPackOnLogin(AbsIAPManager manager, DB_Pack entry, DB_PackConfig config, int level, ELevelDiff levelDiff,
        string where, long now, bool isWait)
    {
        // Activation comes first, so a pack can become active and be offered in the same login,
        // unlike after a level.
        ActivePack(manager, config, level, now);
        if (config.activeOnStart != 0 && manager.IsActive(entry)) Offer(manager, entry, where, isWait);
    }

    void Offer(AbsIAPManager manager, DB_Pack entry, string where, bool isWait)
    {
        if (isWait) manager.AddPromoWait(entry.type);
        else ShowPopupPromo(manager, entry, where);
    }
}
