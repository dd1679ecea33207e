using duzero.sdk;
using master;

/// <summary>Reads the packs' rules from the asset table, and what they grant from the store's catalogue.</summary>
public sealed class PackConfigController : IConfigIAPController
{
    public DB_PackConfig? GetPackConfig(PackType packType)
    {
        var config = Array.Find(DB_PackConfigSO.Current.data, pack => pack.type == packType);
        foreach (var row in config?.groupData ?? [])
        {
            if (row.gifts.Length == 0)
                row.gifts = InappHelper.Instance?.getReceiver(row.sku)?.Goods ?? [];
        }
        return config;
    }
}
