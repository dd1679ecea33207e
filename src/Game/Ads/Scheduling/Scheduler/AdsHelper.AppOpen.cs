namespace duzero.sdk;

// When an app-open ad may show.
public sealed partial class AdsHelper
{
    /// <summary>Returns 0 if no app-open ad is due; otherwise 1 or, for the first one after startup, its mode.</summary>
    public int isShowOpenAds(bool isShowFirst)
    {
        if (isRemoveAds(0) || currConfig.OpenAdShowat <= 0 || Sessions < currConfig.OpenAdShowat) return 0;
        if (PlaySeconds < currConfig.OpenAdTimeShowStart || GameRes.LevelCommon() < currConfig.OpenadLvshow) return 0;
        return isShowFirst ? Math.Max(0, currConfig.OpenAdIsShowFirstOpen) : 1;
    }
}
