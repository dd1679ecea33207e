using System.Globalization;

namespace master;

/// <summary>Loads and saves the packs' records, which the managers of the hub and of the merge game share.</summary>
public static class PackRecords
{
    static Dictionary<PackType, DataPackage>? all;

    static PackRecords() => Statics.OnReset(static () => all = null);

    public static Dictionary<PackType, DataPackage> All => all ??= Load();

    /// <summary>Changes a record, creating it if necessary, and saves it.</summary>
    public static void Change(PackType type, Action<DataPackage> change)
    {
        if (!All.TryGetValue(type, out var record))
        {
            record = new();
            All.Add(type, record);
        }
        change(record);
        SaveLoadUtil.SaveData(record, FileOf(type), isCacheStream: false, TypeSave.Encryption);
    }

    /// <summary>
    /// Counts a sale of the store, in the same write that delivers the goods, so that a one-time pack can't be bought twice.
    /// </summary>
    public static void Count(string product)
    {
        if (DB_PackConfigSO.Current.FindType(product) is { } type) Change(type, record => record.SetPurchase(product, 1, isAdd: true));
    }

    static Dictionary<PackType, DataPackage> Load()
    {
        var found = new Dictionary<PackType, DataPackage>();
        foreach (var type in Enum.GetValues<PackType>())
        {
            if (DataFolder.Has(FileOf(type))
                && SaveLoadUtil.LoadData<DataPackage>(FileOf(type), isCacheStream: false, TypeSave.Encryption) is { } record)
            {
                found[type] = record;
            }
        }
        return found;
    }

    static string FileOf(PackType type) => string.Create(CultureInfo.InvariantCulture, $"data_package_{(int)type}.pa");
}
