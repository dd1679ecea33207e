namespace duzero.sdk;

/// <summary>Settings of a placement: whether, from which level and how often it shows.</summary>
public sealed class AdCfPlacement
{
    /// <summary>0 or less hides the placement. For interstitials, the value minus 1 selects which ads are tried (typeShowImg).</summary>
    public int flagShow = 2;
    public int lvStart = -1;

    /// <summary>Maximum number of collapsible banners per level after the first one.</summary>
    public int maxShow = 100;

    /// <summary>Minimum seconds between two collapsible banners.</summary>
    public int delTime = 5;
    public int numOver = 1;

    /// <summary>1: collapsible banners follow the intervals of the profile.</summary>
    public int apply_interval;

    public long timeShow;
    public int lv4countShow = -1;
    public int countshow;
    public int typeAd;

    public AdCfPlacement() { }

    /// <summary>Copies all but <see cref="typeAd"/>.</summary>
    public AdCfPlacement(AdCfPlacement? other)
    {
        if (other == null) return;
        flagShow = other.flagShow;
        lvStart = other.lvStart;
        maxShow = other.maxShow;
        delTime = other.delTime;
        numOver = other.numOver;
        apply_interval = other.apply_interval;
        timeShow = other.timeShow;
        lv4countShow = other.lv4countShow;
        countshow = other.countshow;
    }
}
