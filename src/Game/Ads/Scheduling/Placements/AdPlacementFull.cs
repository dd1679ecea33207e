namespace duzero.sdk;

/// <summary>A placement of a full-screen kind: interstitial, rewarded, app-open, native full-screen.</summary>
public sealed class AdPlacementFull : AdPlacementBase
{
    const long ForgottenAfter = 11_000;

    public AdCallBack? cbShow;

    /// <summary>For adapters whose reward and close arrive in either order.</summary>
    public bool isAddCondition;
    public bool isShowing;
    public long tShow;

    public void setShowing(bool isShow)
    {
        isShowing = isShow;
        if (isShow) tShow = SdkUtil.SteadyMilis();
    }

    /// <summary>Whether a show is under way; one that never reports its end stops counting after 11 s.</summary>
    public bool getShowing()
    {
        if (isShowing && SdkUtil.SteadyMilis() - tShow >= ForgottenAfter) isShowing = false;
        return isShowing;
    }

    public void coppyFrom(AdPlacementFull other)
    {
        placement = other.placement;
        adECPM.coppyIdSFrom(other.adECPM);
    }
}
