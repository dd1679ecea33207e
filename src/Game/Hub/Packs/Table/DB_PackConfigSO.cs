using master;

/// <summary>The table "hub/packs.json": what each pack sells and when it is offered.</summary>
public sealed class DB_PackConfigSO
{
    static DB_PackConfigSO? current;

    /// <summary>Minimum number of days between popups that open by themselves.</summary>
    public int daysBetweenShows;

    /// <summary>The player's first session in which a popup can open by itself.</summary>
    public int firstSessionWithShow;
    public DB_PackConfig[] data = [];

    static DB_PackConfigSO() => Statics.OnReset(static () => current = null);

    public static DB_PackConfigSO Current => current ??= DataAssets.Load<DB_PackConfigSO>("hub/packs");

    /// <summary>Returns the kind of pack that sells a product, or null.</summary>
    public PackType? FindType(string product) =>
        Array.Find(data, pack => Array.Exists(pack.groupData, row => row.sku == product || row.saleSku == product))?.type;
}
