using master;

// Tables of levels that may replace the built-in ones.
public partial class ConfigManager
{
    DataLevelStatsConfig levelStatsConfig = new();
    List<DB_LevelOrder> listLevelOrder = [];

    public DataLevelStatsConfig GetLevelStatsConfig() => levelStatsConfig;
    public List<DB_LevelOrder> GetListLevelOrder() => listLevelOrder;

    /// <summary>Applies and saves new limits.</summary>
    public void SetLevelStatsConfig(string text)
    {
        if (!Json.TryRead(text == "" ? "{}" : text, "the new text with limits of levels", out DataLevelStatsConfig? next)) return;
        next ??= new();
        if (next.version != levelStatsConfig.version) DataLevelExtractor.ListLevelConfigCache.Clear();
        levelStatsConfig = next;
        SaveLoadUtil.SaveData(next, FILE_LEVEL_STATS_CONFIG, false, TypeSave.Encryption);
    }

    /// <summary>Applies a new order of levels without saving it.</summary>
    public void SetListLevelOrder(string text)
    {
        const int shortest = 6;
        if (text.Length >= shortest && Json.TryRead(text, "the new order of levels", out ConfigLevelOrder? order) && order is { levelOrder: not "" }) TakeOrder(order);
    }

    public void saveListLevelOrder() =>
        SaveLoadUtil.SaveData(new ConfigLevelOrder { levelOrder = CSVSerializer.Serialize(listLevelOrder) }, FILE_LEVEL_ORDER_CONFIG, true, TypeSave.Encryption);

    void TakeOrder(ConfigLevelOrder order)
    {
        try
        {
            listLevelOrder = [.. CSVSerializer.Deserialize<DB_LevelOrder>(order.levelOrder)];
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            Log.Warn($"the stored order of levels can't be read, the built-in one counts: {e.Message}");
        }
    }
}
