using System.Globalization;
using master;

/// <summary>The merge game's settings: built-in values that remote ones may replace.</summary>
public sealed class ConfigManager : Singleton<ConfigManager>
{
    public const string FILE_LEVEL_STATS_CONFIG = "level_stats.xset";
    public const string FILE_LEVEL_ORDER_CONFIG = "level_order.dat";

    // Indices of the groups in CF_PackShowFrequency.
    const int Ads = 0, Packs = 1, Boosters = 2;

    public FeatureConfigSO featureConfig = new();
    public BonusTimeSystem _defaultBonusTimeSystem;

    readonly Dictionary<EFeature, int> dicFeatureConfig = [];
    readonly Dictionary<int, int> dicPackShow = [];
    DataLevelStatsConfig levelStatsConfig = new();
    List<DB_LevelOrder> listLevelOrder = [];
    Dictionary<int, List<ConfigPackShowFrequency>> dicPackShowFrequency = [];

    public BonusTimeSystem BonusTimeSystem { get; set; }

    /// <summary>Position of the booster buttons: below the jar if even, above it if odd.</summary>
    public static int CF_BoosterPosition { get => Prefs.GetInt("cf_booster_position"); set => Prefs.SetInt("cf_booster_position", value); }

    public static string CF_PackShowFrequency
    {
        get => Prefs.GetString("cf_pack_show_frequency", "1:6|35:15,1:17,1:13");
        set => Prefs.SetString("cf_pack_show_frequency", value);
    }

    public static string CF_PackShowMenu
    {
        get => Prefs.GetString("cf_pack_show_menu", "6:0|10:1");
        set => Prefs.SetString("cf_pack_show_menu", value);
    }

    public static string CF_BonusTimeSystem
    {
        get => Prefs.GetString(PrefKeys.BonusTimes);
        set => Prefs.SetString(PrefKeys.BonusTimes, value);
    }

    public static string CF_FeatureSystem { get => Prefs.GetString("cf_feature_sys"); set => Prefs.SetString("cf_feature_sys", value); }

    /// <summary>Returns the level that unlocks a feature, or -1 if none is configured.</summary>
    public int GetFeatureLevelUnlock(EFeature feature)
    {
        if (dicFeatureConfig.TryGetValue(feature, out var level)) return level;
        var index = Array.FindIndex(featureConfig.config, info => info.feature == feature);
        return index < 0 ? -1 : featureConfig.config[index].levelUnlock;
    }

    /// <summary>Returns the number that <see cref="CF_PackShowMenu"/> assigns to a level, or -1. Nothing in the game uses this.</summary>
    public int GetPackShow(int level) => dicPackShow.GetValueOrDefault(level, -1);

    protected override void OnCreate()
    {
        base.OnCreate();
        levelStatsConfig = SaveLoadUtil.LoadData<DataLevelStatsConfig>(FILE_LEVEL_STATS_CONFIG, isCacheStream: false, TypeSave.Encryption)
            ?? new();
        if (SaveLoadUtil.LoadData<ConfigLevelOrder>(FILE_LEVEL_ORDER_CONFIG, isCacheStream: false, TypeSave.Encryption) is { } order)
            ApplyLevelOrder(order);

        BonusTimeSystem = _defaultBonusTimeSystem;
        if (CF_BonusTimeSystem != "" && Json.TryRead(CF_BonusTimeSystem, "bonus_time_sys", out BonusTimeSystem times))
            BonusTimeSystem = times;
        foreach (var (feature, level) in ParsePairs(CF_FeatureSystem)) dicFeatureConfig.TryAdd((EFeature)feature, level);
        foreach (var (level, value) in ParsePairs(CF_PackShowMenu)) dicPackShow.TryAdd(level, value);
    }

    /// <summary>Parses pairs of numbers such as "6:0|10:1", skipping invalid ones.</summary>
    static IEnumerable<(int Key, int Value)> ParsePairs(string text)
    {
        foreach (var pair in text.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            var numbers = pair.Split(':').Select(Number).ToArray();
            if (numbers is [{ } key, { } value]) yield return (key, value);
            else Log.Warn($"not a pair of numbers: \"{pair}\"");
        }
    }

    /// <summary>Returns the whole number that a text contains, or null.</summary>
    internal static int? Number(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>Returns the limits that replace the built-in ones.</summary>
    public DataLevelStatsConfig GetLevelStatsConfig() => levelStatsConfig;

    /// <summary>Returns the rows that replace those of the built-in level order.</summary>
    public List<DB_LevelOrder> GetListLevelOrder() => listLevelOrder;

    /// <summary>Applies and saves new limits.</summary>
    public void SetLevelStatsConfig(string text)
    {
        if (!Json.TryRead(text == "" ? "{}" : text, "the new table of level limits", out DataLevelStatsConfig? config)) return;
        config ??= new();
        if (config.version != levelStatsConfig.version) DataLevelExtractor.ListLevelConfigCache.Clear();
        levelStatsConfig = config;
        SaveLoadUtil.SaveData(config, FILE_LEVEL_STATS_CONFIG, isCacheStream: false, TypeSave.Encryption);
    }

    /// <summary>Applies a new level order without saving it. An empty one is ignored.</summary>
    public void SetListLevelOrder(string text)
    {
        if (text == "" || !Json.TryRead(text, "the new level order", out ConfigLevelOrder? order)) return;
        if (order is { levelOrder: not "" }) ApplyLevelOrder(order);
    }

    public void saveListLevelOrder()
    {
        var order = new ConfigLevelOrder { levelOrder = CSVSerializer.Serialize(listLevelOrder) };
        SaveLoadUtil.SaveData(order, FILE_LEVEL_ORDER_CONFIG, isCacheStream: true, TypeSave.Encryption);
    }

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

    /// <summary>Returns how many opportunities to show an offer pass before the store's packs are offered again.</summary>
    public int GetPackShowFrequency() => FrequencyOf(Packs, 17);
    public int GetPackAdsShowFrequency() => FrequencyOf(Ads, 9);
    public int GetPackBoosterShowFrequency() => FrequencyOf(Boosters, 13);

    /// <summary>
    /// Applies and saves new frequencies: groups for ads, packs and boosters, separated by commas.
    /// Each group is a list of "level:frequency", separated by bars.
    /// </summary>
    public void SetPackShowFrequency(string text)
    {
        dicPackShowFrequency = [];
        if (text == "") return;
        var groups = text.Split(',');
        for (var i = 0; i < groups.Length; i++)
        {
            dicPackShowFrequency[i] =
                [.. ParsePairs(groups[i]).Select(static pair => new ConfigPackShowFrequency { level = pair.Key, frequency = pair.Value })];
        }
        CF_PackShowFrequency = text;
    }

    int FrequencyOf(int group, int fallback)
    {
        var steps = dicPackShowFrequency.GetValueOrDefault(group) ?? [];
        var index = steps.FindLastIndex(static step => DataManager.Level >= step.level);
        return index < 0 ? fallback : steps[index].frequency;
    }
}
