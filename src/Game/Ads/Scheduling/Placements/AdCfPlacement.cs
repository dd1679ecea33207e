namespace duzero.sdk;

/// <summary>Whether, from which level and how often one placement shows.</summary>
public sealed class AdCfPlacement
{
    /// <summary>0 or less hides the placement; for interstitials one less than this is the picture type.</summary>
    public int flagShow = 2;
    public int lvStart = -1;

    /// <summary>Collapsible banners at one level.</summary>
    public int maxShow = 100;

    /// <summary>Least seconds between two collapsible banners.</summary>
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
