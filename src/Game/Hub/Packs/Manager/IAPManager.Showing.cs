using System.Globalization;

namespace master;

// Popups are queued: when one closes, the next one opens.
public sealed partial class IAPManager
{
    BasePack? _curPromoShow;

    /// <summary>The queue of popups; contains each kind of pack at most once.</summary>
    readonly List<PackType> listPromoWaitShow = [];

    /// <summary>How often each pack was shown at each position and level in this session.</summary>
    readonly List<DataCountShowPack> countShowPack = [];

    public override void ShowPack(int level, ELevelDiff levelDiff, string where, int position, int limitShow, out bool stateShow)
    {
        ForEachOffer((entry, config, rules) =>
        {
            salePack(entry);
            rules.ShowPackOnEndGame(this, entry, config, level, levelDiff, position, where, Now, isWait: true);
        });
        stateShow = listPromoWaitShow.Count > 0;
        if (limitShow >= 1 && listPromoWaitShow.Count > limitShow) listPromoWaitShow.RemoveRange(0, listPromoWaitShow.Count - limitShow);
        ShowPromo(where, true);
    }

    public void ShowPackControl(int level, ELevelDiff levelDiff, string where, int position, Action? onCloseAll)
    {
        OnCloseAllPopup = onCloseAll;
        ForEachOffer((entry, config,
            rules) => rules.ShowPackOnEndGame(this, entry, config, level, levelDiff, position, where, Now, isWait: true));
        ShowPromo(where, true);
    }

    /// <summary>Shows the next popup in the queue, or calls <see cref="AbsIAPManager.OnCloseAllPopup"/> if there is none.</summary>
    public override void ShowPromo(string where, bool condition)
    {
        while (listPromoWaitShow.Count > 0)
        {
            if (_curPromoShow is { IsDestroyed: false, Owner.IsActive: true } || !condition) return;
            var next = listPromoWaitShow[0];
            listPromoWaitShow.RemoveAt(0);
            if (GetPromoData(next) is not { } entry || !Templates.Has(entry.prefabDir)) continue;
            ShowPopupPromo(next, where, isWait: false);
            return;
        }
        var callback = OnCloseAllPopup;
        OnCloseAllPopup = null;
        callback?.Invoke();
    }

    public override void ShowPopupPromo(PackType promoType, string where, bool isWait)
    {
        if (GetPromoData(promoType) is not { } entry) return;
        if (isWait) AddPromoWait(promoType);
        else if (entry.config is { } config && fac_ShowPack.GetObj(config.typeShow) is { } rules) rules.ShowPopupPromo(this, entry, where);
        else ShowPopup(entry, where);
    }

    public override void ShowPopup(DB_Pack promoData, string where) => ShowPopup<BasePack>(promoData, where);

    public override T? ShowPopup<T>(DB_Pack promoData, string where) where T : class
    {
        if (Templates.Create(promoData.prefabDir, holdPopupPack)?.GetOrNull<T>() is not { } popup)
        {
            // Continue with the queue, or OnCloseAllPopup would never be called.
            ShowPromo(where, true);
            return null;
        }
        popup.Initialize(this, promoData.type, where);
        if (popup.isDispose) return popup;
        _curPromoShow = popup;
        popup.Show();
        return popup;
    }

    public override void RemovePromoShow() => _curPromoShow = null;

    public override void AddPromoWait(PackType type)
    {
        if (!listPromoWaitShow.Contains(type)) listPromoWaitShow.Add(type);
    }

    public override int GetShowAmountPackInSection(PackType pack, int pos, int level) =>
        countShowPack.Find(count => count.type == pack)?.dicLevelShow.GetValueOrDefault(getKeyLevelShow(pos, level)) ?? 0;

    public override void AddShowAmountPackInSection(PackType pack, int pos, int level, int value)
    {
        var count = countShowPack.Find(c => c.type == pack);
        if (count == null) countShowPack.Add(count = new() { type = pack });
        count.dicLevelShow[getKeyLevelShow(pos, level)] = GetShowAmountPackInSection(pack, pos, level) + value;
    }

    static string getKeyLevelShow(int pos, int level) => string.Create(CultureInfo.InvariantCulture, $"{pos}_{level}");

    sealed class DataCountShowPack
    {
        public PackType type;
        public readonly Dictionary<string, int> dicLevelShow = [];
    }
}
