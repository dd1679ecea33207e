namespace duzero.sdk;

/// <summary>The waterfall of a placement: ad unit ids that are tried one after another until one delivers.</summary>
public sealed class AdECPMs
{
    /// <summary>Ids up to and including this position count as high priority; -1 for none.</summary>
    public int idxHighPriority = -1;

    /// <summary>The id being tried, or the one that delivered.</summary>
    public int idxCurrEcpm;

    public List<AdECPMItem> list = [];

    /// <summary>Appends the ids of a ';'-separated text that are long enough and new.</summary>
    public void listFromDstring(string secmps)
    {
        foreach (var id in secmps.Split(';'))
            if (id.Length >= 4 && !isContainAdId(id))
                list.Add(new AdECPMItem(id));
    }

    public bool isContainAdId(string? adid) => list.Exists(item => item.adsId == adid);

    public bool isContain(string? src) => isContainAdId(src);

    /// <summary>Takes up an earlier list: known ids get their state back, the others follow at the end.</summary>
    public void TakeUp(List<AdECPMItem> earlier)
    {
        foreach (var item in earlier)
        {
            if (list.Find(i => i.adsId == item.adsId) is { } again) again.coppyFrom(item);
            else list.Add(item);
        }
    }

    /// <summary>Takes over ids and positions; the items start without state.</summary>
    public void coppyIdSFrom(AdECPMs other)
    {
        idxHighPriority = other.idxHighPriority;
        idxCurrEcpm = other.idxCurrEcpm;
        list = other.list.ConvertAll(item => new AdECPMItem(item.adsId));
    }
}
