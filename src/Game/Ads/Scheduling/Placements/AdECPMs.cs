namespace duzero.sdk;

/// <summary>The waterfall of a placement: ad unit ids that are tried one after another until one delivers.</summary>
public sealed class AdECPMs
{
    /// <summary>Ids up to and including this position count as high priority; -1 for none.</summary>
    public int idxHighPriority = -1;

    /// <summary>Index of the id being tried, or of the one that succeeded.</summary>
    public int idxCurrEcpm;

    public List<AdECPMItem> list = [];

    /// <summary>Appends the ids of a ';'-separated string, except for short and duplicate ones.</summary>
    public void listFromDstring(string secmps)
    {
        foreach (var id in secmps.Split(';'))
        {
            if (id.Length >= 4 && !isContainAdId(id))
                list.Add(new AdECPMItem(id));
        }
    }

    public bool isContainAdId(string? adid) => list.Exists(item => item.adsId == adid);

    public bool isContain(string? src) => isContainAdId(src);

    /// <summary>Merges an earlier list: ids in both lists get their state back, the others are appended.</summary>
    public void MergeFrom(List<AdECPMItem> previous)
    {
        foreach (var item in previous)
        {
            if (list.Find(i => i.adsId == item.adsId) is { } existing) existing.coppyFrom(item);
            else list.Add(item);
        }
    }

    /// <summary>Copies the ids and positions, but not the state of the items.</summary>
    public void coppyIdSFrom(AdECPMs other)
    {
        idxHighPriority = other.idxHighPriority;
        idxCurrEcpm = other.idxCurrEcpm;
        list = other.list.ConvertAll(item => new AdECPMItem(item.adsId));
    }
}
