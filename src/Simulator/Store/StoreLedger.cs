using System.Text.Json;
using System.Text.Json.Serialization;

namespace Simulator;

/// <summary>The simulated store's orders, saved in a file that the game never reads.</summary>
sealed class StoreLedger
{
    const string FileName = "store-orders.json";

    static readonly JsonSerializerOptions format = new() { WriteIndented = true, Converters = { new JsonStringEnumConverter() } };

    public List<LedgerOrder> Orders { get; } = Read();

    public void Save() => DataFolder.WriteText(FileName, JsonSerializer.Serialize(Orders, format));

    static List<LedgerOrder> Read()
    {
        var text = DataFolder.ReadText(FileName);
        if (text == null) return [];
        try
        {
            return JsonSerializer.Deserialize<List<LedgerOrder>>(text, format) ?? [];
        }
        catch (JsonException)
        {
            DataFolder.ReportDamage(DataFolder.SetAside(FileName));
            return [];
        }
    }
}
