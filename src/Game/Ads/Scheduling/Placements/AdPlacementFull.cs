namespace duzero.sdk;

/// <summary>A placement of a full-screen kind: interstitial, rewarded, app-open, native full-screen.</summary>
public sealed class AdPlacementFull : AdPlacementBase
{
    const long ShowTimeout = 11_000;

    public AdCallBack? cbShow;

    /// <summary>Whether the ad has been dismissed but may still report its reward.</summary>
    public bool isAddCondition;
    public bool isShowing;
    public long tShow;

    public void setShowing(bool isShow)
    {
        isShowing = isShow;
        if (isShow) tShow = SdkUtil.SteadyMilis();
    }

    /// <summary>Returns whether an ad is showing. One that never reports its end is ignored after 11 seconds.</summary>
    public bool getShowing()
    {
        if (isShowing && SdkUtil.SteadyMilis() - tShow >= ShowTimeout) isShowing = false;
        return isShowing;
    }

    public void coppyFrom(AdPlacementFull other)
    {
        placement = other.placement;
        adECPM.coppyIdSFrom(other.adECPM);
    }
}
