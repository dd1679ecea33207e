using System.Text.Encodings.Web;
using System.Text.Json;
using Hub;

namespace PimbrelMain;

/// <summary>Reads and writes the booster file.</summary>
public sealed class DataManager : HubSingleton<DataManager>
{
    const string FileName = "test.json";

    static readonly JsonSerializerOptions format = new()
    {
        IncludeFields = true,
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    List<MiniGame> _testData = [];
    List<MiniGame>? _loadData;

    protected override void OnEnable() => ReadFileJson();

    public List<MiniGame> ReadFileJson()
    {
        if (!DataFolder.Has(FileName)) WriteDefaults();
        _loadData = Parse() ?? WriteDefaults();
        return _loadData;
    }

    public void WriteDataInJson(List<MiniGame> listData) => DataFolder.WriteText(FileName, JsonSerializer.Serialize(listData, format));

    List<MiniGame> WriteDefaults()
    {
        _testData = GameTable.NewRecords();
        WriteDataInJson(_testData);
        Log.Info("File created with default data.");
        return _testData;
    }

    /// <summary>Returns the records in the file, or null after renaming an unreadable file.</summary>
    static List<MiniGame>? Parse()
    {
        if (Json.TryRead(DataFolder.ReadText(FileName)!, FileName, out List<MiniGame>? records)) return records;
        DataFolder.ReportDamage(DataFolder.SetAside(FileName));
        return null;
    }
}
