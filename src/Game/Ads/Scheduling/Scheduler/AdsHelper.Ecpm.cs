namespace duzero.sdk;

// Estimated revenue for networks that don't report it, and updates of the ad unit ids by price floor.
public sealed partial class AdsHelper
{
    const string KeyEcpm = "fbntfull_ecpm_curr";

    /// <summary>Revenue per thousand ads, used until a value is known.</summary>
    public float FbntFullECPMdefault = 0.8f;

    /// <summary>Sum of the paid values, from which the average is calculated.</summary>
    float FbntFullECPMAverage;

    /// <summary>Number of paid values in the sum.</summary>
    int FbntFullECPMCountAverage;

    /// <summary>The last paid value of a native full-screen ad, in millionths.</summary>
    public int FbntFullECPMCurr { get; private set; }

    void ReadEcpm()
    {
        FbntFullECPMCurr = Prefs.GetInt(KeyEcpm);
        FbntFullECPMAverage = Prefs.GetInt("fbntfull_ecpm_average");
        FbntFullECPMCountAverage = Prefs.GetInt("fbntfull_ecpm_countaverage");
    }

    public void setEcpmNtFull4Fb(long microValue)
    {
        FbntFullECPMCurr = (int)Math.Clamp(microValue, 0, int.MaxValue);
        Prefs.SetInt(KeyEcpm, FbntFullECPMCurr);
        FbntFullECPMAverage += microValue / 1_000_000f;
        FbntFullECPMCountAverage++;
    }

    public float getFbNtFullEcpmAverage() =>
        FbntFullECPMAverage > 0 && FbntFullECPMCountAverage > 0
            ? FbntFullECPMAverage / FbntFullECPMCountAverage
            : FbntFullECPMdefault / 1000;

    /// <summary>Updates the main network's ids after new remote settings.</summary>
    void initECPMFloorAdMobMy(bool iSFromFir)
    {
        if (iSFromFir) (adsAdmobMy as AdsAdmobMy).OrNull()?.checkFloorInitRemote();
    }

    void initECPMFloorMytarget()
    {
        foreach (var network in new[] { adsMyTarget, adsMyYandex })
        {
            if (network is not IFloorNetwork floors) continue;
            floors.initBanner();
            floors.initFull();
            floors.initGift();
        }
    }
}
