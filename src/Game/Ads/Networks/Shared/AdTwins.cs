namespace duzero.sdk;

/// <summary>Placements that follow another one: the same ids, but a state of their own.</summary>
public static class AdTwins
{
    /// <summary>Makes a placement a twin of another, or renews it; ids that only the twin had stay at its end.</summary>
    public static void Renew<T>(OrderedDictionary<string, T> records, string original, string twin) where T : AdPlacementBase, new()
    {
        if (!records.TryGetValue(original, out var source)) return;
        if (!records.TryGetValue(twin, out var copy)) records[twin] = copy = new T { placement = twin };
        var old = copy.adECPM.list;
        copy.adECPM.coppyIdSFrom(source.adECPM);
        copy.adECPM.TakeUp(old);
    }
}
