using master;

// Level tables that can replace the built-in ones.
public partial class ConfigManager
{
    DataLevelStatsConfig levelStatsConfig = new();
    List<DB_LevelOrder> listLevelOrder = [];

    public DataLevelStatsConfig GetLevelStatsConfig() => levelStatsConfig;
    public List<DB_LevelOrder> GetListLevelOrder() => listLevelOrder;

    /// <summary>Applies and saves new limits.</summary>
    public void SetLevelStatsConfig(string text)
    {
        if (!Json.TryRead(text == "" ? "{}" : text, "the new table of level limits", out DataLevelStatsConfig? config)) return;
        config ??= new();
        if (config.version != levelStatsConfig.version) DataLevelExtractor.ListLevelConfigCache.Clear();
        levelStatsConfig = config;
        SaveLoadUtil.SaveData(config, FILE_LEVEL_STATS_CONFIG, false, TypeSave.Encryption);
    }

    /// <summary>Applies a new level order without saving it.</summary>
    public void SetListLevelOrder(string text)
    {
        const int minLength = 6;
        if (text.Length >= minLength && Json.TryRead(text, "the new level order", out ConfigLevelOrder? order)
            && order is { levelOrder: not "" })
            ApplyLevelOrder(order);
    }

    public void saveListLevelOrder() =>
        SaveLoadUtil.SaveData(new ConfigLevelOrder { levelOrder = CSVSerializer.Serialize(listLevelOrder) }, FILE_LEVEL_ORDER_CONFIG, true,
            TypeSave.Encryption);

    void ApplyLevelOrder(ConfigLevelOrder order)
    {
        try
        {
            listLevelOrder = [.. CSVSerializer.Deserialize<DB_LevelOrder>(order.levelOrder)];
        }
        catch (Exception e) when (e is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            Log.Warn($"the level order can't be read; keeping the current one: {e.Message}");
        }
    }
}
