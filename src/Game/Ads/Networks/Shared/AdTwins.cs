namespace duzero.sdk;

/// <summary>Placements that copy the ids of another one, but have their own state.</summary>
public static class AdTwins
{
    /// <summary>Creates or updates a twin of a placement. Ids that only the twin had are kept at the end.</summary>
    public static void CreateOrUpdate<T>(OrderedDictionary<string, T> records, string original, string twin)
        where T : AdPlacementBase, new()
    {
        if (!records.TryGetValue(original, out var source)) return;
        var copy = AdsBase.GetOrAdd(records, twin);
        var old = copy.adECPM.list;
        copy.adECPM.coppyIdSFrom(source.adECPM);
        copy.adECPM.MergeFrom(old);
    }
}
