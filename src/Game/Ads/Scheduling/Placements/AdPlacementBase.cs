namespace duzero.sdk;

/// <summary>A named place for an ad inside one adapter, with its waterfall and the state of its load.</summary>
public abstract class AdPlacementBase
{
    static long maxid;

    static AdPlacementBase() => Statics.OnReset(() => maxid = 0);

    protected AdPlacementBase()
    {
        idPl = maxid = Math.Max(SdkUtil.CurrentTimeMilis(), maxid + 1);
    }

    /// <summary>Rises with every record of a run.</summary>
    public long idPl;
    public long tLoad;
    public string placement = "";

    /// <summary>The names that were asked for; they may have fallen back to this record.</summary>
    public string? loadPl { get; private set; }
    public string? showPl { get; private set; }

    public bool isLoading;
    public bool isloaded;

    /// <summary>Passes over the id list made by the current load request.</summary>
    public int countLoad;

    /// <summary>The ad comes, or is to come, from a high-priority id.</summary>
    public bool isAdHigh;

    /// <summary>The ids changed and one fresh load was forced for them.</summary>
    public bool isCheckNewIds;

    public AdECPMs adECPM = new();
    public AdCallBack? cbLoad;

    /// <summary>The ad unit id that the network was asked for last, and how often it was asked: late answers don't fit.</summary>
    public string askedId = "";
    public int askCount;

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
