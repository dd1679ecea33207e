namespace master;

/// <summary>All packs, each kind at most once.</summary>
public sealed class Db_PackDataSO
{
    public DB_Pack[] allPackData = [];
}
