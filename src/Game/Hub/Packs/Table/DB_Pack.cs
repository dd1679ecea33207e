namespace master;

/// <summary>A pack: the template of its popup, and its rules as last read from the configuration.</summary>
public sealed class DB_Pack
{
    public PackType type;
    public string prefabDir = "";

    /// <summary>Null while the pack isn't offered.</summary>
    public DB_PackConfig? config;

    public DB_PackConfig? Config => config;
    public string name => config?.name ?? "";
    public string[] des => config?.des ?? [];
    public GroupPackData[] groupData => config?.groupData ?? [];
    public long timeActive => config?.timeActive ?? 0;
    public int maxNumOfPurchases => config?.maxNumOfPurchases ?? 0;

    public void SetConfig(DB_PackConfig? cf) => config = cf;
}
