namespace duzero.sdk;

/// <summary>A named placement of a network, with its waterfall and the state of its load.</summary>
public abstract class AdPlacementBase
{
    static long maxid;

    /// <summary>Increases with every record created.</summary>
    public long idPl;
    public long tLoad;
    public string placement = "";

    public bool isLoading;
    public bool isloaded;

    /// <summary>How many times the current load request has gone through all ids.</summary>
    public int countLoad;

    /// <summary>Whether the ad comes, or is being loaded, from a high-priority id.</summary>
    public bool isAdHigh;

    /// <summary>Whether a reload was already forced after the ids changed.</summary>
    public bool isCheckNewIds;

    public AdECPMs adECPM = new();
    public AdCallBack? cbLoad;

    /// <summary>The last requested ad unit id.</summary>
    public string requestedId = "";

    /// <summary>Number of requests so far, to detect late answers to earlier ones.</summary>
    public int requestCount;

    static AdPlacementBase() => Statics.OnReset(() => maxid = 0);

    protected AdPlacementBase()
    {
        idPl = Math.Max(SdkUtil.CurrentTimeMilis(), maxid + 1);
        maxid = idPl;
    }

    /// <summary>The placement name last requested for loading; it differs from this record's own if that is a fallback.</summary>
    public string? loadPl { get; private set; }

    /// <summary>The placement name last requested for showing; it differs from this record's own if that is a fallback.</summary>
    public string? showPl { get; private set; }

    public void setSetPlacementLoad(string pl) => loadPl = pl;
    public void setSetPlacementShow(string pl) => showPl = pl;

    public void setObjectAd4Id(string? idloaded, object? adOb)
    {
        foreach (var item in ItemsOf(idloaded)) item.adObject = adOb;
    }

    public void setStateAd4Id(string? idAd, bool isloading, bool isloaded, string nameNet, double? revenue = null)
    {
        foreach (var item in ItemsOf(idAd))
        {
            item.isLoading = isloading;
            item.isLoaded = isloaded;
            item.adnetname = nameNet;
            if (revenue is { } value) item.revenue = value;
        }
    }

    public bool containAdsId(string? idAd) => idAd != null && adECPM.isContainAdId(idAd);

    List<AdECPMItem> ItemsOf(string? id) => id == null ? [] : adECPM.list.FindAll(item => item.adsId == id);
}
