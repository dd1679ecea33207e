using System.Globalization;

namespace master;

/// <summary>The packs' records and their files. The hub's manager and the merge game's share them.</summary>
public static class PackRecords
{
    static Dictionary<PackType, DataPackage>? all;

    static PackRecords() => Statics.OnReset(static () => all = null);

    public static Dictionary<PackType, DataPackage> All => all ??= Load();

    /// <summary>Changes a record, which is made when it is missing, and stores it.</summary>
    public static void Change(PackType type, Action<DataPackage> change)
    {
        if (!All.TryGetValue(type, out var record)) All[type] = record = new();
        change(record);
        SaveLoadUtil.SaveData(record, FileOf(type), false, TypeSave.Encryption);
    }

    /// <summary>Counts what the store has sold, as a part of the step that hands it over: a pack that can be bought once stays bought.</summary>
    public static void Count(string product)
    {
        if (DB_PackConfigSO.Current.Selling(product) is { } type) Change(type, record => record.SetPurchase(product, 1, isAdd: true));
    }

    static Dictionary<PackType, DataPackage> Load()
    {
        var found = new Dictionary<PackType, DataPackage>();
        foreach (var type in Enum.GetValues<PackType>())
            if (DataFolder.Has(FileOf(type)) && SaveLoadUtil.LoadData<DataPackage>(FileOf(type), false, TypeSave.Encryption) is { } record)
                found[type] = record;
        return found;
    }

    static string FileOf(PackType type) => string.Create(CultureInfo.InvariantCulture, $"data_package_{(int)type}.pa");
}
