// How many opportunities to show an offer pass before the store's packs are offered again.
public partial class ConfigManager
{
    const int Ads = 0, Packs = 1, Boosters = 2;

    Dictionary<int, List<ConfigPackShowFrequency>> dicPackShowFrequency = [];

    public int GetPackShowFrequency() => FrequencyOf(Packs, 17);
    public int GetPackAdsShowFrequency() => FrequencyOf(Ads, 9);
    public int GetPackBoosterShowFrequency() => FrequencyOf(Boosters, 13);

    /// <summary>
    /// Applies and saves new frequencies: groups separated by commas, each a list of "level:frequency" separated by bars.
    /// </summary>
    public void SetPackShowFrequency(string text)
    {
        dicPackShowFrequency = [];
        if (text == "") return;
        var groups = text.Split(',');
        for (var i = 0; i < groups.Length; i++)
            dicPackShowFrequency[i] = [.. ParsePairs(groups[i])
                .Select(static pair => new ConfigPackShowFrequency { level = pair.Item1, frequency = pair.Item2 })];
        CF_PackShowFrequency = text;
    }

    int FrequencyOf(int group, int fallback)
    {
        var steps = dicPackShowFrequency.GetValueOrDefault(group) ?? [];
        var index = steps.FindLastIndex(static step => DataManager.Level >= step.level);
        return index < 0 ? fallback : steps[index].frequency;
    }
}
