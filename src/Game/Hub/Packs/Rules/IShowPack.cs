namespace master;

/// <summary>
/// Decides when a pack becomes active and when its popup opens by itself. With <c>isWait</c>, the popup is queued instead of opened
/// at once.
/// </summary>
public interface IShowPack
{
    EShowPack GetTypeControl();
    void ActivePack(AbsIAPManager manager, DB_PackConfig config, int level, long now);
    void ShowPackOnLogin(AbsIAPManager manager, DB_Pack entry, DB_PackConfig config, int level, ELevelDiff levelDiff, string where,
        long now, bool isWait);
    void ShowPackOnEndGame(AbsIAPManager manager, DB_Pack entry, DB_PackConfig config, int level, ELevelDiff levelDiff, int position,
        string where, long now, bool isWait);
    void ShowPopupPromo(AbsIAPManager manager, DB_Pack entry, string where);
}
