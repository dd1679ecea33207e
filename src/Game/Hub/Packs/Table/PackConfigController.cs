using duzero.sdk;
using master;

/// <summary>The packs' rules from the table among the assets; what a pack grants is said once, in the store's catalogue.</summary>
public sealed class PackConfigController : IConfigIAPController
{
    public DB_PackConfig? GetPackConfig(PackType packType)
    {
        var config = Array.Find(DB_PackConfigSO.Current.data, pack => pack.type == packType);
        foreach (var row in config?.groupData ?? [])
            if (row.gifts.Length == 0)
                row.gifts = InappHelper.Instance.OrNull()?.getReceiver(row.sku)?.Goods ?? [];
        return config;
    }
}
