namespace duzero.sdk;

/// <summary>An ad unit id of a waterfall, with the state of its ad.</summary>
public sealed class AdECPMItem(string id)
{
    public string adsId = id;
    public string adnetname = "";
    public bool isLoading;
    public bool isLoaded;
    public long timeShow;
    public long time4Count;
    public long countTimeShow;
    public double revenue;

    /// <summary>The network client's object for the id.</summary>
    public object? adObject;

    public void coppyFrom(AdECPMItem other)
    {
        adsId = other.adsId;
        isLoaded = other.isLoaded;
        timeShow = other.timeShow;
        time4Count = other.time4Count;
        countTimeShow = other.countTimeShow;
    }
}
